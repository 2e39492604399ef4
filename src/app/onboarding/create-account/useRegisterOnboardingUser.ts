import { RegisterOnboardingUserDocument } from '@/app/api/generated/operations';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { useAuth } from '@/app/frame/session/useAuth';
import { Navigation } from '@/app/vocabulary';
import type { Registration } from './createAccountSchema';

const OPTIONS = { screen: Navigation.SignUpCreateAccount };

export function useRegisterOnboardingUser() {
  const { secureId, secureToken, resetForm } = useSignUpForm();
  const { setUserJwt } = useAuth();
  const failures = useFailures(OPTIONS);
  const { mutate, loading, failureOf } = useRecaptchaMutation(
    RegisterOnboardingUserDocument,
    OPTIONS,
  );

  // A token beside errors means that the user exists, and registering again could only fail.
  function keepIssuedToken(thrown: unknown) {
    const { payload } = failureOf(thrown);
    if (payload?.jwt) return payload;
    throw thrown;
  }

  /** Stores the new user's token, and empties the sign-up form. */
  async function registerOnboardingUser({ firstName, lastName, email, password }: Registration) {
    if (!secureId || !secureToken) {
      throw failures.generic('other', 'Secure ID and token are required');
    }
    const { jwt } = await mutate({
      input: {
        firstName,
        lastName,
        credentials: { email, password },
        contactInformationVerificationSecureId: secureId,
        contactInformationVerificationSecureToken: secureToken,
      },
    }).catch(keepIssuedToken);
    if (!jwt) throw failures.generic('noPayload', 'JWT not found');

    setUserJwt(jwt);
    resetForm();
  }

  return { registerOnboardingUser, loading };
}
