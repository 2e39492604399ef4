import { useEffect, useRef } from 'react';
import type { SnackbarOptions } from './overlayOptions';
import { useOverlay } from './useOverlay';

/**
 * Shows a snackbar that goes with its screen, and none once the screen is gone. One that stays until
 * it is closed would follow the user.
 */
export function useScreenSnackbar() {
  const { enqueueSnackbar, removeSnackbarById } = useOverlay();
  const isHere = useRef(true);
  const shownId = useRef('');

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
      removeSnackbarById(shownId.current);
    };
  }, [removeSnackbarById]);

  return (options: SnackbarOptions) => {
    if (isHere.current) shownId.current = enqueueSnackbar(options);
  };
}
