import { codeVersion } from '@/app/frame/hosts/codeVersion';
import { device } from '@/platform/device';
import { settings } from '@/platform/settings';

export interface Credentials {
  userJwt: string | null;
  consumerJwt: string | null;
  apiToken: string | null;
  fingerprint: string | null;
}

const APP_TOKEN_OPERATIONS = new Set([
  'RegisterUnverifiedInvestor',
  'RequestUserPasswordReset',
  'IssueUserJwt',
  'IssueEmployeeJwt',
  'VerifyMfaAttempt',
  'ResendMfa',
  'ReferrerAccountStatus',
  'ReferralCodeStatus',
  'FindOrCreateOrphanedContactInformationVerification',
  'RegisterOnboardingUser',
]);

/** Sent both during sign-up, before there is a user, and from inside a session. */
const CONTACT_VERIFICATION_OPERATIONS = new Set([
  'ResendSmsVerification',
  'CompleteSmsVerification',
  'CompleteEmailVerification',
  'ResendEmailVerification',
  'InitiateSmsVerification',
  'InitiateEmailVerification',
  'VerifyEmail',
  'V2ResendEmailVerification',
]);

const BUILD_TOKEN_OPERATIONS = new Set([
  'IssueApiConsumerJwt',
  'GetConfigurationValue',
  'IssueUserGhostJwt',
]);

export function takesAppToken(operationName: string, { userJwt }: Credentials) {
  if (APP_TOKEN_OPERATIONS.has(operationName)) return true;
  return !userJwt && CONTACT_VERIFICATION_OPERATIONS.has(operationName);
}

function authorizationFor(operationName: string, credentials: Credentials) {
  const { userJwt, consumerJwt, apiToken } = credentials;
  if (takesAppToken(operationName, credentials)) return consumerJwt;
  if (BUILD_TOKEN_OPERATIONS.has(operationName)) return apiToken;
  return userJwt;
}

export function requestHeaders(
  operationName: string,
  credentials: Credentials,
  callersHeaders: Record<string, string> = {},
) {
  // The backend knows test builds by this name.
  const agent = settings.ENV === 'test' ? 'zaziv' : 'investor';
  const headers = Object.entries({
    'content-type': 'application/json',
    accept: 'application/json',
    authorization: authorizationFor(operationName, credentials),
    'app-name': 'investor',
    'app-version': codeVersion(),
    'user-agent': `${agent}/${device.buildNumber} ${device.os} ${device.appVersion}`,
    'x-device-session': credentials.fingerprint,
    ...callersHeaders,
  });

  return Object.fromEntries(
    headers.flatMap(([name, value]) => (value ? [[name.toLowerCase(), value] as const] : [])),
  );
}
