import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { ReferralErrorCode, strings } from '@/app/vocabulary';

const { REFERRAL_REWARDS } = strings;

const REFUSAL_TEXTS: Partial<Record<string, string>> = {
  [ReferralErrorCode.ResourceNotFound]: REFERRAL_REWARDS.INVALID_CODE,
  [ReferralErrorCode.UserRegistrationDatePastReferralWindow]: REFERRAL_REWARDS.EXPIRED_CODE,
  [ReferralErrorCode.UserAlreadyReferred]: REFERRAL_REWARDS.CODE_ALREADY_USED,
  [ReferralErrorCode.UsedOwnReferralCode]: REFERRAL_REWARDS.OWN_CODE,
};

/** The code as the backend takes it. */
export const normalizeCode = (typed: string) => typed.trim().toLowerCase();

export function codeFormatError(typed: string) {
  if (!/^[a-zA-Z0-9]*$/.test(typed)) return 'Must be between 6 and 8 alpha-numeric characters';
  const isBadLength = typed !== '' && (typed.length < 6 || typed.length > 8);
  return isBadLength ? 'Must be between 6 and 8 characters' : undefined;
}

export function refusalReason({ codes, text }: Pick<RequestFailure, 'codes' | 'text'>) {
  return codes.map((code) => REFUSAL_TEXTS[code]).find(Boolean) ?? text;
}
