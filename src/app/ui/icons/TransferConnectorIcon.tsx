import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from '../artwork/Drawing';

/** A dashed arrow from one card down to the next. */
export function TransferConnectorIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[15, 91]} ink={color ?? colors.gray3} lineWidth={1.5} {...props}>
      <Path d="M14 1H7a6 6 0 0 0-6 6v73a6 6 0 0 0 6 6h6" strokeDasharray="3 4" />
      <Path d="m10 82 4 4-4 4" />
    </Drawing>
  );
}
