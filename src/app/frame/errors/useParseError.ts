import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useAuth } from '@/app/frame/session/useAuth';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { Navigation } from '@/app/vocabulary';
import { openMaintenanceMode } from './openMaintenanceMode';
import { parseClientError } from './parseClientError';
import { parseError } from './parseError';
import { parseGraphErrors, type ApiErrorList } from './parseGraphErrors';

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
