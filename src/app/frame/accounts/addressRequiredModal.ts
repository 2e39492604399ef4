import type { ModalOptions } from '@/app/ui/overlay/overlayOptions';
import { Navigation, strings } from '@/app/vocabulary';
import type { AppNavigation } from '../navigation/createAppNavigation';

/** Leads a user whose address is incomplete to the screen that mends it. */
export function addressRequiredModal(navigation: AppNavigation): ModalOptions {
  return {
    title: strings.MODAL.NO_ADDRESS_TITLE,
    message: strings.MODAL.NO_ADDRESS_MESSAGE,
    buttonText: strings.MODAL.NO_ADDRESS_CTA,
    noClose: true,
    onPress: () => navigation.navigate(Navigation.ProfileInformation),
  };
}
