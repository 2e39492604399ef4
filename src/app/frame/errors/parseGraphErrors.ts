import { ErrorCode, Navigation, strings } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { formatError } from './formatError';
import type { ReportContext } from './parseError';

/** One entry of a mutation payload's `errors`. */
export interface ApiError {
  status?: string | null;
  detail?: string | null;
  code?: string | null;
}

export type ApiErrorList = readonly (ApiError | null)[];

/** Failures that reach these screens as the bare code, not as a text. */
const CODES_FOR_SCREEN: Partial<Record<Navigation, readonly string[]>> = {
  [Navigation.TransferConfirmation]: [ErrorCode.BrokenBankAccount],
  [Navigation.MfaVerification]: [
    ErrorCode.MfaSessionExpired,
    ErrorCode.BadMfaAttempt,
    ErrorCode.MfaCodeIncorrect,
    ErrorCode.MfaRequired,
  ],
};

function textFor(detail: string, code: ApiError['code'], screen?: Navigation) {
  if (code === ErrorCode.RecaptchaAuthenticationFailed) return strings.ERROR.TECHNICAL_DIFFICULTIES;
  if (code && screen && CODES_FOR_SCREEN[screen]?.includes(code)) return code;

  switch (screen) {
    case Navigation.LogIn:
      return code === ErrorCode.ResourceLocked
        ? strings.ERROR.ACCOUNT_LOCKED
        : strings.ERROR.AUTHENTICATION_ERROR;
    case Navigation.LinkBankAccount:
      return strings.LINK_BANK_ACCOUNT.TRY_MICRODEPOSIT;
    case Navigation.LinkMicroDeposit:
      return strings.LINK_MICRODEPOSITS.TRY_PLAID;
    default:
      return formatError(detail);
  }
}

/** Reports each entry and gives their distinct texts, one to a line. The result can be empty. */
export function parseGraphErrors(
  errors: ApiErrorList,
  { screen, ipAddress, params }: ReportContext,
) {
  const texts = errors.map((error) => {
    if (!error?.detail || !error.status) {
      errorReporter.log('Malformed GraphError', { error, ...params });
      return '';
    }
    const { code, detail } = error;
    errorReporter.log(code ? `${code} ${detail}` : detail, { screen, ipAddress, ...params });
    return textFor(detail, code, screen);
  });

  return [...new Set(texts)].join('\n');
}
