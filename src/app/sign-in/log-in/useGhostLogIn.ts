import {
  IssueEmployeeJwtDocument,
  IssueUserGhostJwtDocument,
} from '@/app/api/generated/operations';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { withBearerPrefix } from '@/app/frame/session/tokens';
import { useAuth } from '@/app/frame/session/useAuth';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { NavigationState, type Navigation } from '@/app/vocabulary';

interface StaffLogIn {
  email: string;
  password: string;
  /** The user whose identity is assumed. */
  id: number;
}

/** Signs a member of staff in as another user. */
export function useGhostLogIn(screen: Navigation, onError?: (text: string) => void) {
  const { assumeIdentity } = useAuth();
  const { setNavigationState } = useNavigationContext();
  const { mutate: issueStaffToken } = useApiMutation(IssueEmployeeJwtDocument, { screen });
  const { mutate: issueUserToken } = useApiMutation(IssueUserGhostJwtDocument, { screen });
  const failures = useFailures({ screen });
  const { submit, busy } = useSubmitGuard();
  const untilLeft = useUntilLeft();

  async function obtainUserToken({ email, password, id }: StaffLogIn) {
    const params = { email };
    const credentials = { email, password, scopes: ['read'] };
    const staff = await issueStaffToken({ input: { credentials } }, { params });
    if (!staff.jwt?.jwt) throw failures.generic('noPayload', 'The staff token is null', params);

    const headers = { authorization: withBearerPrefix(staff.jwt.jwt) };
    const user = await issueUserToken({ input: { id } }, { params, headers });
    if (!user.jwt?.jwt) throw failures.generic('noPayload', 'The user token is null', params);
    return user.jwt.jwt;
  }

  const ghostLogIn = (logIn: StaffLogIn) =>
    submit(() => untilLeft(obtainUserToken(logIn)), {
      onSuccess(token) {
        assumeIdentity(token);
        return setNavigationState(NavigationState.PostLoginLoading);
      },
      onFailure: ({ text, handled }) => handled || onError?.(text),
    });

  return { ghostLogIn, loading: busy };
}
