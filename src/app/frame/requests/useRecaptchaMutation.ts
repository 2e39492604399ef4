import type { TypedDocumentString } from '@/app/api/generated/operations';
import { useRecaptcha } from '@/app/frame/anti-abuse/useRecaptcha';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { Navigation } from '@/app/vocabulary';
import { useApiMutation, type MutationOptions } from './useApiMutation';
import { useFailures, type CallOptions } from './useFailures';
import { useInFlight } from './useInFlight';

type RecaptchaField = `recaptcha${'ResponseToken' | 'Action' | 'Version' | 'SiteKey'}`;

interface RecaptchaMutationOptions extends MutationOptions {
  /** The screen whose anti-abuse action is sent, when that is not `screen`. Null names none. */
  recaptchaScreen?: Navigation | null;
}

interface SharedRecaptchaOptions extends MutationOptions {
  recaptcha: ReturnType<typeof useRecaptcha>;
  /** An action of its own, for which a new token is fetched at each call. */
  recaptchaAction?: string;
}

/**
 * `useApiMutation` for the operations that the backend guards. It adds the four anti-abuse fields
 * to the input, with a new token for every attempt.
 *
 *     const { mutate } = useRecaptchaMutation(ResendMfaDocument, { screen: Navigation.MfaVerification });
 *     const { mfaAttempt } = await mutate({ input: { channel, previousMfaAttemptId } });
 */
export function useRecaptchaMutation<Data extends object, Variables extends { input: object }>(
  document: TypedDocumentString<Data, Variables>,
  { recaptchaScreen, ...options }: RecaptchaMutationOptions = {},
) {
  const recaptcha = useRecaptcha(
    recaptchaScreen === null ? undefined : (recaptchaScreen ?? options.screen),
  );
  return useSharedRecaptchaMutation(document, { ...options, recaptcha });
}

/** The same for mutations that are sent one at a time, and hold one token between them. */
export function useSharedRecaptchaMutation<
  Data extends object,
  Variables extends { input: object },
>(
  document: TypedDocumentString<Data, Variables>,
  { recaptcha, recaptchaAction: action, ...options }: SharedRecaptchaOptions,
) {
  type OwnVariables = { input: Omit<Variables['input'], RecaptchaField> };

  const mutation = useApiMutation(document, options);
  const failures = useFailures(options);
  const [loading, whileInFlight] = useInFlight();

  async function send({ input }: OwnVariables, callOptions: CallOptions) {
    const token = await recaptcha
      .getRecaptchaToken({ showLoading: false, action })
      .catch((cause: unknown) => {
        throw failures.generic('antiAbuse', cause, callOptions.params);
      });
    // The backend accepts each anti-abuse token once.
    recaptcha.setToken(null);

    const variables: { input: object } = {
      input: {
        ...input,
        recaptchaResponseToken: token,
        recaptchaAction: action ?? recaptcha.recaptchaAction,
        recaptchaVersion: recaptcha.recaptchaVersion,
        recaptchaSiteKey: recaptcha.recaptchaSiteKey,
      },
    };
    // The compiler cannot see that the omitted fields are back.
    return mutation.mutate(variables as Variables, callOptions);
  }

  const mutate = useStableCallback((variables: OwnVariables, callOptions: CallOptions = {}) =>
    whileInFlight(send(variables, callOptions)),
  );

  return { mutate, loading, failureOf: mutation.failureOf };
}
