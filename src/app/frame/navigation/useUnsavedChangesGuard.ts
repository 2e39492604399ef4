import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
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
  const withdrawQuestion = useRef(() => {});
  const isInQuestion = useIsFocused() && hasUnsavedChanges;

  useInterceptBack(hasUnsavedChanges, (goBackAnyway) => {
    withdrawQuestion.current = openModal({
      title: SETTINGS.MODAL_EXIT_TITLE,
      message: SETTINGS.MODAL_EXIT_MESSAGE,
      buttonText: SETTINGS.MODAL_EXIT_CONFIRM,
      ...wording,
      onPress: goBackAnyway,
    });
  });

  // A save may have been under way, and ends in a success or on another screen.
  useEffect(() => {
    if (isInQuestion) return () => withdrawQuestion.current();
  }, [isInQuestion]);
}
