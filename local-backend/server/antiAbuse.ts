/*
 * Checks the reCAPTCHA fields of a guarded mutation and records its token as used. The record
 * lives in the world and is shared by all guarded mutations, so a token works once, whichever of
 * them spends it.
 */
import type { IssueUserJwtInput, Mutation } from '../generated/schema.ts';
import { refuse } from '../world/refuse.ts';
import type { World } from '../world/types.ts';

/**
 * Takes just the fields whose names begin with `recaptcha`, so the input of another mutation with
 * the same fields fits too.
 */
type AntiAbuseFields = Pick<IssueUserJwtInput, keyof IssueUserJwtInput & `recaptcha${string}`>;

/** The guarded mutations, with the action that each one's token must be for. */
const ACTIONS: Record<string, string | undefined> = {
  issueUserJwt: 'issueUserJwt',
  resendMfa: 'mfa',
  verifyMfaAttempt: 'mfa',
  beginMfaEnrollment: 'mfa',
  completeMfaEnrollment: 'mfa',
  unenrollFromMfa: 'unenroll',
  changeUserPassword: 'changeUserPassword',
  requestUserPasswordReset: 'changeUserPassword',
  v2ResendEmailVerification: 'contactInformationVerification',
  resendSmsVerification: 'contactInformationVerification',
  initiateSmsVerification: 'contactInformationVerification',
  initiateEmailVerification: 'contactInformationVerification',
  findOrCreateOrphanedContactInformationVerification: 'contactInformationVerification',
  initiateMicroDepositVerification: 'initiateMicroDepositVerification',
  verifyMicroDeposits: 'verifyMicroDeposits',
  createVerifiedFundsTransfer: 'createVerifiedFundsTransfer',
  createAccountTransfer: 'createVerifiedFundsTransfer',
  createTransferLinkedInvestment: 'createTransferLinkedInvestment',
  registerOnboardingUser: 'startUserRegistration',
} satisfies Partial<Record<keyof Mutation, string>>;

export function spendAntiAbuseToken(world: World, mutation: string, input: AntiAbuseFields) {
  const action = ACTIONS[mutation];
  // A mutation that ACTIONS does not list needs no token.
  if (!action) return;
  const fail = (reason: string) =>
    refuse('RECAPTCHA_AUTHENTICATION_FAILED', `Recaptcha authentication failed: ${reason}`, {
      status: 401,
    });
  const token = input.recaptchaResponseToken;
  // An empty string counts as missing.
  if (!token || !input.recaptchaSiteKey || !input.recaptchaVersion)
    return fail('a field is missing');
  // resendMfa, for example, must come with the action 'mfa'.
  if (input.recaptchaAction !== action) return fail(`the action must be ${action}`);
  if (world.usedAntiAbuseTokens.has(token)) return fail('the token has been used');
  // Comes last, so that a request refused above leaves its token unspent.
  world.usedAntiAbuseTokens.add(token);
}
