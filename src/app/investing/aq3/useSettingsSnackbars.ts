import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { SnackbarType, strings } from '@/app/vocabulary';

const copy = strings.AQ3_SETTINGS;

export function useSettingsSnackbars(testID = 'AQ3AccountSettingsSnackbar') {
  const { enqueueSnackbar } = useOverlay();

  return {
    saySaved: () =>
      enqueueSnackbar({ testID, type: SnackbarType.Success, body: copy.SAVE_SUCCESS }),
    sayNotSaved: () => enqueueSnackbar({ testID, body: copy.SAVE_FAILURE }),
    sayLocked: () => enqueueSnackbar({ testID, body: copy.DISABLED_MESSAGE }),
  };
}
