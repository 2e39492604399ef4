import { navigationRef } from '@/app/frame/navigation/navigationRef';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useAuth } from '@/app/frame/session/useAuth';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { Navigation } from '@/app/vocabulary';
import { parseClientError } from './parseClientError';
import { parseError } from './parseError';
import { parseGraphErrors, type ApiErrorList } from './parseGraphErrors';

// The move starts at the focused screen, so failures that arrive together, from a screen and from a
// provider above it, open one maintenance screen between them. One that is covered comes to the
// top: going back to it would remove whatever the user has reached since.
function openMaintenanceMode() {
  if (navigationRef.isReady()) navigationRef.navigate(Navigation.MaintenanceMode);
}

/**
 * The parsers that report a failure and turn it into what the user sees. The request hooks call
 * them already; use them directly for failures that come from elsewhere.
 */
export function useParseError(screen?: Navigation) {
  const { ipAddress, signOut, setConsumerJwt } = useAuth();
  const { navigationState } = useNavigationContext();

  const parseAndLogError = useStableCallback((error: unknown, params?: object) =>
    parseError(error, { screen, ipAddress, params }),
  );
  const parseAndLogClientError = useStableCallback((error: unknown, params?: object) =>
    parseClientError(error, {
      screen,
      ipAddress,
      params,
      navigationState,
      openMaintenanceMode,
      signOut,
      dropAppToken: () => setConsumerJwt(null),
    }),
  );
  const parseAndLogGraphErrors = useStableCallback((errors: ApiErrorList, params?: object) =>
    parseGraphErrors(errors, { screen, ipAddress, params }),
  );

  return { parseAndLogError, parseAndLogClientError, parseAndLogGraphErrors };
}
