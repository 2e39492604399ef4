import {
  AccountsDocument,
  MfaStatusDocument,
  UpdateUserDocument,
  type UpdateUserMutationVariables,
  type UserInput,
} from '@/app/api/generated/operations';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useAuth } from '@/app/frame/session/useAuth';
import type { Navigation } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';
import { attemptAskedFor } from '../mfa/attemptAskedFor';

function updateSupportChatContact({ email, phoneNumber, firstName, lastName }: UserInput) {
  supportChat
    .updateUser({
      ...(email && { email }),
      ...(phoneNumber && { phone: phoneNumber }),
      ...(firstName && lastName && { name: `${firstName} ${lastName}` }),
    })
    // The change itself is saved, and the next log-in brings the chat up to date.
    .catch(() => undefined);
}

export function useUpdateUser(screen: Navigation) {
  const { isAssumingIdentity } = useAuth();
  const { mutate, loading, failureOf } = useApiMutation(UpdateUserDocument, {
    screen,
    report: 'generic',
    refetchQueries: [AccountsDocument, MfaStatusDocument],
  });

  /** Resolves with null once the user is updated, or with the attempt to pass first. */
  function updateUser(variables: UpdateUserMutationVariables) {
    return mutate(variables).then(
      () => {
        if (!isAssumingIdentity) updateSupportChatContact(variables.input.user);
        return null;
      },
      (thrown: unknown) => attemptAskedFor(failureOf(thrown)),
    );
  }

  return { updateUser, loading };
}
