import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStableCallback } from '../callbacks/useStableCallback';
import type { SnackbarOptions } from './overlayOptions';
import { useOverlay } from './useOverlay';

/** A snackbar that belongs to its screen: the next one takes its place, and none shows elsewhere. */
export function useOwnSnackbar() {
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const isFocused = useIsFocused();
  const isInView = useRef(false);
  const shownId = useRef('');

  const removeSnackbar = useStableCallback(() => removeSnackbarById(shownId.current));

  function showSnackbar(options: SnackbarOptions) {
    removeSnackbar();
    if (isInView.current) shownId.current = enqueueSnackbar(options);
  }

  useEffect(() => {
    if (!isFocused) return;
    isInView.current = true;
    return () => {
      isInView.current = false;
      removeSnackbar();
    };
  }, [isFocused, removeSnackbar]);

  return { showSnackbar, removeSnackbar };
}
