import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, SOLID, type TintedPictureProps } from '../artwork/Drawing';

/** A lattice in an octagon. */
export function PlaidButtonIcon({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[22, 22]} ink={color ?? colors.white} lineWidth={1.5} {...props}>
      <Path d="M7 1h8l6 6v8l-6 6H7l-6-6V7Z" />
      <Path
        d="m11 4 2.5 2.5L11 9 8.5 6.5Zm0 9 2.5 2.5L11 18l-2.5-2.5ZM4 11l2.5-2.5L9 11l-2.5 2.5Zm9 0 2.5-2.5L18 11l-2.5 2.5Z"
        {...SOLID}
      />
    </Drawing>
  );
}
