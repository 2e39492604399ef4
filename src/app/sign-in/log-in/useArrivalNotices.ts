import { useEffect, useEffectEvent } from 'react';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useAuth } from '@/app/frame/session/useAuth';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { NavigationState, strings } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';

/** Tells the user why they were sent to the log-in page, and completes a forced log-out. */
export function useArrivalNotices(params: { error?: string }) {
  const { enqueueSnackbar } = useOverlay();
  const { signOut } = useAuth();
  const { navigationState } = useNavigationContext();
  const untilLeft = useUntilLeft();

  // New params with the same error mean that it happened again.
  useEffect(() => {
    if (params.error) enqueueSnackbar({ body: params.error, showSupportLink: false });
  }, [params, enqueueSnackbar]);

  const completeForcedLogOut = useEffectEvent(() => {
    enqueueSnackbar({ body: strings.ERROR.LOGIN });
    // No landing page lies underneath to do it.
    untilLeft(signOut())
      .then(() => supportChat.logInAsGuest())
      .catch((failure: unknown) => console.log('Intercom: no guest log-in', failure));
  });

  useEffect(() => {
    if (navigationState === NavigationState.LoginWithError) completeForcedLogOut();
  }, [navigationState]);
}
