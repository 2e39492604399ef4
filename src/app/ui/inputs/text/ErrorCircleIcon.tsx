import { View, type ViewProps } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

export function ErrorCircleIcon({ color, ...viewProps }: ViewProps & { color?: string }) {
  const { colors } = useTheme();

  return (
    <View aria-hidden {...viewProps}>
      <Svg width="100%" height="100%" viewBox="0 0 24 24">
        <Path
          fill={color ?? colors.errorInverse}
          fillRule="evenodd"
          d="M12 1a11 11 0 1 0 0 22a11 11 0 1 0 0-22ZM10.6 7.2a1.4 1.4 0 0 1 2.8 0v5.2a1.4 1.4 0 0 1-2.8 0ZM12 15.4a1.6 1.6 0 1 0 0 3.2a1.6 1.6 0 1 0 0-3.2Z"
        />
      </Svg>
    </View>
  );
}
