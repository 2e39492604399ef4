import { StackActions, useNavigation } from '@react-navigation/native';
import { CloseSquareIcon } from '@/app/ui/icons/CloseSquareIcon';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { HeaderButton } from './HeaderButton';

interface CloseButtonProps {
  /** The screen's own, unless given. */
  navigation?: { dispatch(action: ReturnType<typeof StackActions.popToTop>): void };
  /** Replaces the return to the stack's first screen. */
  onPress?: () => unknown;
  color?: string;
}

export function CloseButton({ navigation, onPress, color }: CloseButtonProps) {
  const { colors } = useTheme();
  const size = 16 * useFontScale().imageScale;
  const screenNavigation = useNavigation();
  const popToTop = () => (navigation ?? screenNavigation).dispatch(StackActions.popToTop());

  return (
    <HeaderButton testID="closeButton" aria-label="Close" onPress={onPress ?? popToTop}>
      <CloseSquareIcon color={color ?? colors.bodyText} style={{ width: size, height: size }} />
    </HeaderButton>
  );
}
