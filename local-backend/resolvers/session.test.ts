/*
 * Exercises signing in from end to end: which token opens which operation, how passwords and
 * second factors are refused, and how staff act as a user. Requests go through a test client
 * carrying a chosen token, so the backend's own checks are what is tested. Helpers build the
 * tokens and credentials, and the demo logins supply users in the needed states.
 */
import {
  AccountsDocument,
  IssueApiConsumerJwtDocument,
  IssueEmployeeJwtDocument,
  IssueUserGhostJwtDocument,
  IssueUserJwtDocument,
} from '../../src/app/api/generated/operations.ts';
import { LOCAL_API_TOKEN } from '../../src/platform/stand-ins/localBackend.ts';
import { type Backend, createBackend } from '../createBackend.ts';
import type { CredentialsInput } from '../generated/schema.ts';
import { DEMO_LOGINS, DEMO_PASSWORD, type InvestorKey } from '../seeds/investors.ts';
import { antiAbuseFields, clientOf } from '../testing/clientOf.ts';

let backend: Backend;
// Each test gets a fresh backend, so wrong-password counts, locks and used anti-abuse tokens
// cannot pass from one test to the next.
beforeEach(() => {
  backend = createBackend();
});

const bearer = (token?: string | null) => clientOf(backend, `Bearer ${token}`);
/**
 * Logging in takes an app token and no user token, so the choice of newcomer does not affect who
 * logs in.
 */
const signedOut = () => bearer(backend.tokensFor('newcomer').consumerJwt);
const as = (key: InvestorKey, password = DEMO_PASSWORD) => ({
  email: DEMO_LOGINS[key].email,
  password,
});

/**
 * The default guard is made anew on each call. It has to be, as a token is good once and a shared
 * one would fail from the second login on.
 */
async function logIn(
  credentials: CredentialsInput,
  guard: object = antiAbuseFields('issueUserJwt'),
) {
  const { issueUserJwt } = await signedOut().send(IssueUserJwtDocument, {
    input: { credentials, ...guard },
  });
  // The first error's code is lifted to the top so that tests can compare it directly; it is
  // undefined after a successful login.
  return { ...issueUserJwt, code: issueUserJwt?.errors?.[0]?.code };
}

test('the build token gets an app token, which logs in, which reads the accounts', async () => {
  // Each of the three steps uses the token that the step before returned, so a break in the chain
  // shows in the later ones.
  const app = await clientOf(backend, LOCAL_API_TOKEN).send(IssueApiConsumerJwtDocument, {
    input: {},
  });
  const { issueUserJwt } = await bearer(app.issueApiConsumerJwt?.jwt?.jwt).send(
    IssueUserJwtDocument,
    {
      input: { credentials: as('seasoned'), ...antiAbuseFields('issueUserJwt') },
    },
  );
  const { fetchUserByClient } = await bearer(issueUserJwt?.jwt?.jwt).send(AccountsDocument, {
    typeNames: ['INVESTOR', 'INVESTOR_AUTO'],
  });

  expect(fetchUserByClient?.email).toBe('seasoned@example.com');
  expect(fetchUserByClient?.myAccounts?.map(({ type }) => type)).toEqual([
    'INVESTOR',
    'INVESTOR_AUTO',
  ]);
  // The backend's request log proves which kind of credential each step was accepted with, in
  // order.
  expect(backend.requests.map(({ credential }) => credential)).toEqual([
    'build',
    'consumer',
    'user',
  ]);
});

test('a credential opens only its own operations, and only while it is good', async () => {
  const { consumerJwt, userJwt } = backend.tokensFor('seasoned');
  // The cases are no token, the wrong kind of token, an altered token, one issued with a negative
  // second argument, and tokens tried on operations meant for another kind.
  const refused = await Promise.all([
    clientOf(backend).post(AccountsDocument),
    clientOf(backend, LOCAL_API_TOKEN).post(AccountsDocument),
    bearer(consumerJwt).post(AccountsDocument),
    bearer(`${userJwt}x`).post(AccountsDocument),
    bearer(backend.tokensFor('seasoned', -1).userJwt).post(AccountsDocument),
    bearer(userJwt).post(IssueUserJwtDocument, { input: { credentials: as('seasoned') } }),
    bearer(consumerJwt).post(IssueApiConsumerJwtDocument, { input: {} }),
    clientOf(backend, LOCAL_API_TOKEN).post(IssueUserGhostJwtDocument, { input: { id: 1 } }),
  ]);
  // The expected list is built from the results, so a new case needs no count changed.
  expect(refused.map(({ status }) => status)).toEqual(refused.map(() => 401));
});

test('a phone number logs in with or without its country code', async () => {
  for (const phoneNumber of ['8045550101', '18045550101']) {
    expect((await logIn({ phoneNumber, password: DEMO_PASSWORD })).jwt?.jwt).toBeTruthy();
  }
});

test.each([
  ['a wrong password', as('seasoned', 'wrong'), 'INVALID_PASSWORD'],
  ['an unknown address', { email: 'nobody@example.com', password: 'x' }, 'RESOURCE_NOT_FOUND'],
  ['a locked user', as('locked'), 'RESOURCE_LOCKED'],
])('%s gets no token', async (_, credentials, code) => {
  // The status is matched as text: three digits starting with 4.
  expect(await logIn(credentials)).toMatchObject({
    jwt: null,
    errors: [{ code, status: expect.stringMatching(/^4\d\d$/), detail: expect.any(String) }],
  });
});

test('five wrong passwords lock out the right one, in that backend only', async () => {
  // The attempts run one after another, and the fifth reaches the limit.
  for (let attempt = 0; attempt < 5; attempt += 1) await logIn(as('funded', 'wrong'));
  expect((await logIn(as('funded'))).code).toBe('RESOURCE_LOCKED');
  // A second backend has its own users, so the lock must not appear there.
  expect(createBackend().investor('funded').isLocked).toBe(false);
});

test('a user with a second factor gets an attempt in place of a token', async () => {
  expect(await logIn(as('mfa'))).toMatchObject({
    code: 'MFA_REQUIRED',
    jwt: null,
    mfaAttempt: { channel: 'SMS', obfuscatedChannelAddress: expect.stringMatching(/^\d{3}$/) },
  });
});

test('an anti-abuse token is required, for the right action, and is good once', async () => {
  const guard = antiAbuseFields('issueUserJwt');
  expect((await logIn(as('funded'), guard)).errors).toEqual([]);
  // The three bad guards are one already used by the login above, one with no token, and one made
  // for another action.
  for (const bad of [guard, {}, antiAbuseFields('mfa')]) {
    expect((await logIn(as('funded'), bad)).code).toBe('RECAPTCHA_AUTHENTICATION_FAILED');
  }
});

test("only staff can assume a user's identity", async () => {
  // When login is refused, the optional chain ends in undefined instead of throwing, which is what
  // the first expectation relies on.
  const staffToken = async (key: InvestorKey) =>
    (await signedOut().send(IssueEmployeeJwtDocument, { input: { credentials: as(key) } }))
      .issueEmployeeJwt?.jwt?.jwt;
  expect(await staffToken('funded')).toBeUndefined();

  // The id is sent as a number, and user 1 is the seasoned investor, whose address the ghost token
  // must then read.
  const ghost = await bearer(await staffToken('staff')).send(IssueUserGhostJwtDocument, {
    input: { id: 1 },
  });
  const { fetchUserByClient } = await bearer(ghost.issueUserGhostJwt?.jwt?.jwt).send(
    AccountsDocument,
  );
  expect(fetchUserByClient?.email).toBe('seasoned@example.com');
});
