import { useAuth } from '@/app/frame/session/useAuth';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { strings } from '@/app/vocabulary';

const SIGN_OUT_CONFIRMATION_MODAL_COPY = {
  title: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_TITLE,
  message: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_MESSAGE,
  buttonText: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_BUTTON_TEXT,
  leftButtonText: strings.CREATE_ACCOUNT.SIGN_OUT_MODAL_LEFT_BUTTON_TEXT,
};

/** Gives a function that asks whether to sign out, for a screen that has no other way out. */
export function useOfferSignOut() {
  const { signOut } = useAuth();
  const { openModal } = useOverlay();

  return () =>
    openModal({ ...SIGN_OUT_CONFIRMATION_MODAL_COPY, showLeftButton: true, onPress: signOut });
}
