import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useAuth } from '@/app/frame/session/useAuth';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { NavigationState } from '@/app/vocabulary';
import { checkContactInformationIsMobileNumber } from '../log-in/contactInformation';

/** Ends a session that cannot start: at once when its accounts fail to load, or on request. */
export function useForceLogOutOnAccountError() {
  const { accountsError } = useAccounts();
  const { savedLoginContactInformation: contact } = useAuth();
  const { setNavigationState } = useNavigationContext();
  const { parseAndLogError } = useParseError();

  // This state ends the signed-in app and opens the log-in page, which signs out. Signing out from
  // here could clear the state before that page has seen it, and the user would not be told why.
  const forceLogOut = useStableCallback((reason: string, params?: object) => {
    parseAndLogError(reason, params);
    void setNavigationState(NavigationState.LoginWithError);
  });

  useEffect(() => {
    if (!accountsError || !contact) return;
    const field = checkContactInformationIsMobileNumber(contact) ? 'phoneNumber' : 'email';
    forceLogOut(`loginAccountsError: ${accountsError}`, { [field]: contact });
  }, [accountsError, contact, forceLogOut]);

  return { forceLogOut };
}
