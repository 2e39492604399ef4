import { randomUUID } from 'node:crypto';
import {
  EMAIL_VERIFICATION_INVALID_CODE,
  EMAIL_VERIFICATION_LINK_EXPIRED,
  EMAIL_VERIFICATION_TOO_MANY_ATTEMPTS,
} from '../../src/app/vocabulary/verificationMessages.ts';
import { DEMO_CODE } from '../seeds/demoSecrets.ts';
import { found, refuse } from './refuse.ts';
import type { ContactVerification, User, World } from './types.ts';

const CODE_LIFETIME_MS = 15 * 60_000;
const MOST_LIVE_SENDS = 5;
const MOST_WRONG_CODES = 5;

type Contact = Pick<ContactVerification, 'type' | 'value' | 'owner'>;
type Pair = { secureId?: string | null; secureToken?: string | null };

const isRecent = (sentAt: Date) => Date.now() - sentAt.getTime() <= CODE_LIFETIME_MS;

/** Sends the first code. */
export function startVerification(world: World, contact: Contact): ContactVerification {
  const verification = {
    ...contact,
    secureId: randomUUID(),
    secureToken: randomUUID(),
    verified: false,
    sentAt: [new Date()],
    wrongCodes: 0,
  };
  world.contactVerifications.push(verification);
  return verification;
}

export const verificationByPair = (world: World, { secureId, secureToken }: Pair) =>
  world.contactVerifications.find(
    (candidate) => candidate.secureId === secureId && candidate.secureToken === secureToken,
  );

/** The open verification of what the user has on file. Unverified contacts always have one. */
export function verificationOnFile(world: World, owner: User, type: Contact['type']) {
  const isEmail = type === 'EMAIL';
  const value = isEmail
    ? found(owner.email, 'Email address')
    : found(owner.phoneNumberE164, 'Phone number');
  if (isEmail ? owner.emailVerified : owner.smsVerified) {
    refuse('RESOURCE_ALREADY_VERIFIED', `${value} is already verified`);
  }
  const open = world.contactVerifications.find(
    (candidate) => candidate.owner === owner && candidate.value === value && !candidate.verified,
  );
  return open ?? startVerification(world, { owner, type, value });
}

export function sendCode(verification: ContactVerification) {
  if (verification.sentAt.filter(isRecent).length >= MOST_LIVE_SENDS) {
    refuse('DUPLICATE_RESOURCE', 'Too many codes have been sent recently', { status: 429 });
  }
  verification.sentAt.push(new Date());
  verification.wrongCodes = 0;
  return verification;
}

// The wording speaks of e-mail for both channels, as the real backend's does.
export function completeVerification(verification: ContactVerification, code: string) {
  if (verification.wrongCodes >= MOST_WRONG_CODES) {
    refuse('RESOURCE_LOCKED', EMAIL_VERIFICATION_TOO_MANY_ATTEMPTS, { status: 423 });
  }
  if (code !== DEMO_CODE) {
    verification.wrongCodes += 1;
    refuse('RESOURCE_NOT_FOUND', EMAIL_VERIFICATION_INVALID_CODE, { status: 404 });
  }
  if (!verification.sentAt.some(isRecent)) {
    refuse('UNPROCESSABLE_ENTITY', EMAIL_VERIFICATION_LINK_EXPIRED);
  }
  verification.verified = true;
  const { owner, type } = verification;
  if (owner) owner[type === 'EMAIL' ? 'emailVerified' : 'smsVerified'] = true;
}
