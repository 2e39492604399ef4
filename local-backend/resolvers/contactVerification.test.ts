/*
 * Plays the sign-up side of SMS verification through the client, with a consumer token and no
 * signed-in user. One pending verification runs through the whole test, so the order of steps
 * matters: forged pair, wrong guesses, lock, resend, success.
 */
import {
  CompleteSmsVerificationDocument,
  ResendSmsVerificationDocument,
} from '../../src/app/api/generated/operations.ts';
import { createBackend } from '../createBackend.ts';
import { DEMO_CODE } from '../seeds/investors.ts';
import { antiAbuseFields, clientOf } from '../testing/clientOf.ts';
import { startVerification } from '../world/contactVerifications.ts';

test('in sign-up only the whole pair names a verification, and guessing locks it until a resend', async () => {
  const backend = createBackend();
  const app = clientOf(backend, `Bearer ${backend.tokensFor('newcomer').consumerJwt}`);
  const pending = startVerification(backend.world, {
    type: 'SMS',
    value: '+18045550999',
    owner: null,
  });
  const pair = {
    contactInformationVerificationSecureId: pending.secureId,
    contactInformationVerificationSecureToken: pending.secureToken,
  };
  // Sends one attempt and returns its error code, or undefined when the code was accepted. The
  // changes are spread last, so they can replace half of the pair.
  async function refusalOf(verificationCode: string, changes = {}) {
    const input = { verificationCode, ...pair, ...changes };
    const { completeSmsVerification } = await app.send(CompleteSmsVerificationDocument, { input });
    return completeSmsVerification?.errors?.[0]?.code;
  }

  const forged = { contactInformationVerificationSecureToken: 'forged' };
  // The code is right here, so the forged token alone causes the refusal.
  expect(await refusalOf(DEMO_CODE, forged)).toBe('RESOURCE_NOT_FOUND');
  for (let guess = 0; guess < 5; guess += 1) await refusalOf('000000');
  // Even the right code is refused now, which shows that the lock is checked apart from the code.
  expect(await refusalOf(DEMO_CODE)).toBe('RESOURCE_LOCKED');

  await app.send(ResendSmsVerificationDocument, {
    input: { ...pair, ...antiAbuseFields('contactInformationVerification') },
  });
  // The same code works after the resend, so it was the resend that lifted the lock.
  expect(await refusalOf(DEMO_CODE)).toBeUndefined();
  expect(pending.verified).toBe(true);
});
