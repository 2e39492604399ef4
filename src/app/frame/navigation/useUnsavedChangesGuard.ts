import type { ModalOptions } from '@/app/ui/overlay/overlayOptions';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { strings } from '@/app/vocabulary';
import { useInterceptBack } from './useInterceptBack';

const { SETTINGS } = strings;

type Wording = Pick<ModalOptions, 'title' | 'message' | 'buttonText'>;

/**
 * While a form has unsaved changes, going back (by a plain `BackButton`, the back key or a swipe)
 * asks first. The modal's one button leaves; closing it keeps the edits.
 */
export function useUnsavedChangesGuard(hasUnsavedChanges: boolean, wording: Wording = {}) {
  const { openModal } = useOverlay();

  useInterceptBack(hasUnsavedChanges, (goBackAnyway) =>
    openModal({
      title: SETTINGS.MODAL_EXIT_TITLE,
      message: SETTINGS.MODAL_EXIT_MESSAGE,
      buttonText: SETTINGS.MODAL_EXIT_CONFIRM,
      ...wording,
      onPress: goBackAnyway,
    }),
  );
}
