import { ActivityIndicator, StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface SpinnerProps extends ViewProps {
  size?: 'small' | 'large';
  color?: string;
}

/** An activity indicator in the middle of the free space. */
export function Spinner({ size = 'large', color, style, ...viewProps }: SpinnerProps) {
  const { colors } = useTheme();
  // Inside a button the label would become part of the button's name.
  const isDecoration = viewProps['aria-hidden'];

  return (
    <View {...viewProps} style={[styles.centred, style]}>
      <ActivityIndicator
        accessible={!isDecoration}
        role="progressbar"
        aria-label={isDecoration ? undefined : 'Loading'}
        size={size}
        color={color ?? colors.primary}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
