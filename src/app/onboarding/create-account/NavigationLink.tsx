import type { RouteWithoutParams } from '@/app/frame/navigation/RootParamList';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';

interface NavigationLinkProps extends CustomTextProps {
  navigationLocation: RouteWithoutParams;
  /** The label; without it, the children are. */
  text?: string;
}

/** A link to another screen, inside a sentence. */
export function NavigationLink({
  navigationLocation,
  text,
  onPress,
  children,
  ...textProps
}: NavigationLinkProps) {
  const navigation = useAppNavigation();
  const { removeSnackbars } = useOverlay();

  function open() {
    onPress?.();
    // This page stays under the next, and its lasting notice would lie over that.
    removeSnackbars();
    navigation.navigate(navigationLocation);
  }

  return (
    <CustomText unmask underline noContainer {...textProps} onPress={open}>
      {text ?? children}
    </CustomText>
  );
}
