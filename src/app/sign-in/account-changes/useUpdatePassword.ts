import { ChangeUserPasswordDocument } from '@/app/api/generated/operations';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { Navigation } from '@/app/vocabulary';
import { attemptAskedFor } from '../mfa/attemptAskedFor';

export function useUpdatePassword(screen: Navigation) {
  const { mutate, loading, failureOf } = useRecaptchaMutation(ChangeUserPasswordDocument, {
    screen,
    recaptchaScreen: Navigation.UpdatePassword,
    report: 'generic',
    noPayloadMessage: 'No data returned for changeUserPassword',
  });

  /** Resolves with null once the password is changed, or with the attempt to pass first. */
  function updatePassword(input: { newPassword: string; previousPassword: string }) {
    return mutate({ input }).then(
      () => null,
      (thrown: unknown) => attemptAskedFor(failureOf(thrown)),
    );
  }

  return { updatePassword, loading };
}
