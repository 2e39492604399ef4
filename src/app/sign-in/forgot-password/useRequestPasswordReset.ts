import { RequestUserPasswordResetDocument } from '@/app/api/generated/operations';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { Navigation } from '@/app/vocabulary';

interface Outcomes {
  onCompleted: () => void;
  /** Not called when the app has acted on the failure already, as it does on an outage. */
  onError: (text: string) => void;
}

/** Asks the backend to e-mail a link with which the user sets a new password. */
export function useRequestPasswordReset({ onCompleted, onError }: Outcomes) {
  const { mutate } = useRecaptchaMutation(RequestUserPasswordResetDocument, {
    screen: Navigation.ProfileInformation,
    // The backend expects the anti-abuse action of a password change.
    recaptchaScreen: Navigation.UpdatePassword,
  });
  // An e-mail can get lost, so the user may ask again.
  const { submit, busy } = useSubmitGuard({ repeatable: true });

  const requestPasswordReset = ({ email }: { email: string }) =>
    submit(() => mutate({ input: { email } }), {
      onSuccess: onCompleted,
      onFailure: ({ text, handled }) => handled || onError(text),
    });

  return { requestPasswordReset, loading: busy };
}
