import type { ReactNode } from 'react';
import { device } from '@/platform/device';
import type { ModalHandler, ModalOptions, QueuedSnackbar, SnackbarOptions } from './overlayOptions';
import type { SheetHandle } from './useDueSheet';

const DUPLICATE_WINDOW_MS = 500;
const SHEET_OPENS_AFTER_MS = { ios: 600, android: 1000 };
const SHEET_CLOSES_IN_MS = 300;

export interface OverlayState {
  /** Oldest first. Only the first is shown. */
  snackbars: QueuedSnackbar[];
  bottomSheet: ReactNode;
  modal: ModalOptions | null;
  /** Numbers the burst of confetti that is playing. */
  confetti: number | null;
  loading: boolean;
}

/** The overlay's state lives outside React, so that its calls never change and redraw no caller. */
export function createOverlayStore() {
  let state: OverlayState = {
    snackbars: [],
    bottomSheet: null,
    modal: null,
    confetti: null,
    loading: false,
  };
  const listeners = new Set<() => void>();
  const veilHolders = new Set<unknown>();
  let sheet: SheetHandle | null = null;
  let sheetTimer: ReturnType<typeof setTimeout> | undefined;

  function update(change: Partial<OverlayState>) {
    state = { ...state, ...change };
    listeners.forEach((listener) => listener());
  }

  function removeSnackbarById(id: string) {
    update({ snackbars: state.snackbars.filter((snackbar) => snackbar.id !== id) });
  }

  /** For a new try: what became of earlier ones no longer matters, and would cover its outcome. */
  function removeSnackbars() {
    update({ snackbars: [] });
  }

  /** Returns the snackbar's id, or "" when the same one was queued a moment ago. */
  function enqueueSnackbar(options: SnackbarOptions = {}) {
    const queuedAt = Date.now();
    const twin = state.snackbars.find(
      ({ title, body }) => title === options.title && body === options.body,
    );
    if (twin && queuedAt - twin.queuedAt < DUPLICATE_WINDOW_MS) return '';

    const id = `${queuedAt}-${Math.random()}`;
    function onDismiss() {
      if (!state.snackbars.some((snackbar) => snackbar.id === id)) return;
      try {
        options.onDismiss?.();
      } finally {
        removeSnackbarById(id);
      }
    }
    update({ snackbars: [...state.snackbars, { ...options, id, queuedAt, onDismiss }] });
    return id;
  }

  // A newer request cancels the older one's step, so a late clearing cannot empty a refilled slot.
  function scheduleSheetStep(step: () => void, delay: number) {
    clearTimeout(sheetTimer);
    sheetTimer = setTimeout(step, delay);
  }

  /** The element must start closed and take `bottomSheetRef` as its `ref`. */
  function expandBottomSheet(element: ReactNode) {
    update({ bottomSheet: element });
    scheduleSheetStep(() => sheet?.expand(), SHEET_OPENS_AFTER_MS[device.os]);
  }

  function collapseBottomSheet() {
    sheet?.close();
    scheduleSheetStep(() => update({ bottomSheet: null }), SHEET_CLOSES_IN_MS);
  }

  function bottomSheetRef(control: SheetHandle | null) {
    sheet = control;
  }

  function closeModal() {
    update({ modal: null });
  }

  /** Returns the way to close this modal, and no other. */
  function openModal(options: ModalOptions) {
    let isHandling = false;
    const close = () => {
      if (state.modal === modal) closeModal();
    };

    function guarded(handler: ModalHandler | undefined, { closes } = { closes: true }) {
      return async () => {
        if (isHandling || state.modal !== modal) return;
        isHandling = true;
        try {
          await handler?.();
          // The handler may have opened another modal, which stays.
          if (closes) close();
        } finally {
          isHandling = false;
        }
      };
    }

    const modal: ModalOptions = {
      ...options,
      onPress: guarded(options.onPress),
      onClose: guarded(options.onClose),
      onBackdropPress: guarded(options.onBackdropPress),
      onTextButtonPress: guarded(options.onTextButtonPress),
      onLeftButtonPress:
        options.onLeftButtonPress && guarded(options.onLeftButtonPress, { closes: false }),
    };
    update({ modal });
    return close;
  }

  /** The veil shows while anyone holds it. */
  function holdVeil(holder: unknown, holds: boolean) {
    if (holds) veilHolders.add(holder);
    else veilHolders.delete(holder);
    update({ loading: veilHolders.size > 0 });
  }

  /** One flag for all callers: the last call wins. Prefer `useLoadingVeil`, which cleans up. */
  function setLoading(loading: boolean) {
    holdVeil(setLoading, loading);
  }

  function triggerConfetti() {
    update({ confetti: (state.confetti ?? 0) + 1 });
  }

  /** Removes the modal, the sheet and the veil. Snackbars stay, as one may say why. */
  function resetOverlay() {
    clearTimeout(sheetTimer);
    veilHolders.clear();
    update({ modal: null, bottomSheet: null, loading: false });
  }

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    holdVeil,
    endConfetti: () => update({ confetti: null }),
    calls: {
      enqueueSnackbar,
      removeSnackbarById,
      removeSnackbars,
      expandBottomSheet,
      collapseBottomSheet,
      bottomSheetRef,
      openModal,
      closeModal,
      setLoading,
      triggerConfetti,
      resetOverlay,
    },
  };
}
