import Svg, { Path, Rect } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

export const HANDLE_WIDTH = 30;
const HANDLE_HEIGHT = 15;

export function SliderHandle() {
  const { colors } = useTheme();

  return (
    <Svg width={HANDLE_WIDTH} height={HANDLE_HEIGHT}>
      <Rect width={HANDLE_WIDTH} height={HANDLE_HEIGHT} rx={7.5} fill={colors.primary} />
      <Path
        d="M7.5 5 5 7.5 7.5 10M22.5 5 25 7.5 22.5 10M12.5 5.5v4M15 5.5v4M17.5 5.5v4"
        fill="none"
        stroke={colors.white}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
