import { useEffect } from 'react';
import { useAuth } from '@/app/frame/session/useAuth';
import { AccountTypeName } from '@/app/vocabulary';
import { attribution } from '@/platform/attribution';
import { errorReporter } from '@/platform/error-reporting';
import { observability } from '@/platform/observability';
import { push } from '@/platform/push';
import { useAnalytics } from '../analytics/useAnalytics';
import { useFlagIdentification } from '../flags/useFlagIdentification';
import type { AccountFields } from './useAccountFields';
import { fullName } from './userFields';
import { useSupportChatIdentity } from './useSupportChatIdentity';

/** A service that fails must not take the signed-in screens down with it. */
function attempt(register: () => void) {
  try {
    register();
  } catch (error) {
    errorReporter.error(error);
  }
}

/**
 * Tells the outside services who is signed in. Staff who act in a user's name must not receive that
 * user's chats or notifications, nor be recorded as that user.
 */
export function useServiceRegistration(fields: AccountFields) {
  const { uuid, userId, email, firstName, lastName, accountSecureId } = fields;
  const { type, isOnboarding, hasCorbelAccount } = fields;
  const { isAssumingIdentity } = useAuth();
  const { sessionEvent, autoInvestorSessionEvent } = useAnalytics();
  const name = fullName(firstName, lastName);

  useEffect(() => {
    if (uuid) attempt(() => attribution.setCustomerId(uuid));
  }, [uuid]);

  useFlagIdentification({ email, uuid });

  useEffect(() => {
    if (!accountSecureId || !email || !firstName || !lastName) return;
    errorReporter.setPerson({ id: accountSecureId, username: `${firstName} ${lastName}`, email });
  }, [accountSecureId, email, firstName, lastName]);

  useSupportChatIdentity(fields);

  useEffect(() => {
    if (email && userId && !isAssumingIdentity) observability.setUser({ id: userId, name, email });
  }, [email, userId, name, isAssumingIdentity]);

  useEffect(() => {
    if (uuid && !isAssumingIdentity) attempt(() => push.logIn(uuid));
  }, [uuid, isAssumingIdentity]);

  useEffect(() => {
    if (email && !isAssumingIdentity) attempt(() => push.addEmail(email));
  }, [email, isAssumingIdentity]);

  useEffect(() => {
    void sessionEvent(type);
    if (type === AccountTypeName.InvestorAuto) {
      void autoInvestorSessionEvent(isOnboarding, hasCorbelAccount);
    }
  }, [type, isOnboarding, hasCorbelAccount, sessionEvent, autoInvestorSessionEvent]);
}
