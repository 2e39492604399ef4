import { useNavigation } from '@react-navigation/native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { CloseIcon } from '@/app/ui/icons/CloseIcon';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { HeaderButton } from './HeaderButton';
import { useHardwareBack } from './useHardwareBack';
import { useSwipeBack } from './useSwipeBack';

interface BackButtonProps {
  /** The screen's own, unless given. */
  navigation?: { goBack(): void };
  /** Runs before going back, by a swipe too. */
  onPress?: () => unknown;
  doNotGoBack?: boolean;
  /** Shows an X in place of the arrow. */
  isX?: boolean;
  color?: string;
}

/** Goes back one screen. Android's back key does the same while the screen has the focus. */
export function BackButton({ navigation, onPress, doNotGoBack, isX, color }: BackButtonProps) {
  const { colors } = useTheme();
  const { imageScale } = useFontScale();
  const screenNavigation = useNavigation();
  const iconColor = color ?? colors.bodyText;

  function goBack() {
    onPress?.();
    if (!doNotGoBack) (navigation ?? screenNavigation).goBack();
  }

  useHardwareBack(goBack);
  useSwipeBack(() => doNotGoBack || onPress?.());

  return (
    <HeaderButton testID="backButton" aria-label={isX ? 'Close' : 'Back'} onPress={goBack}>
      {isX ? (
        <CloseIcon color={iconColor} style={{ width: 19 * imageScale, height: 18 * imageScale }} />
      ) : (
        <ArrowLeft size={24} color={iconColor} />
      )}
    </HeaderButton>
  );
}
