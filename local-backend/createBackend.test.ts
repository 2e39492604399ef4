import { request } from 'node:http';
import {
  AccountsDocument,
  BankAccountInfoDocument,
  PresignedUploadUrlDocument,
  RecordAffiliateEventDocument,
} from '../src/app/api/generated/operations.ts';
import { LOCAL_BACKEND_ORIGIN, LOCAL_GRAPHQL_URL } from '../src/platform/stand-ins/localBackend.ts';
import { type Backend, createBackend } from './createBackend.ts';
import type { Fault } from './server/controls.ts';
import { signedInAs } from './testing/clientOf.ts';

const EVENT = { input: { affiliateEvent: { provider: 'APPSFLYER', name: 'LOGGED_IN' } } } as const;

let backend: Backend;
beforeEach(() => {
  backend = createBackend();
});
afterEach(() => jest.restoreAllMocks());

const client = () => signedInAs(backend, 'funded');
const eventsRecorded = () => backend.investor('funded').affiliateEvents.length;

describe('test controls', () => {
  test.each<[Fault, RegExp, number]>([
    [{ delayMs: 5 }, /^200 .*"errors":\[\]/, 1],
    [{ payloadError: { detail: 'No' } }, /^200 .*"status":"422","detail":"No"/, 0],
    ['nullPayload', /^200 .*"recordAffiliateEvent":null/, 0],
    [{ status: 503 }, /^503 /, 0],
    ['notJson', /^200 <!doctype/, 0],
    ['dropped', /^TypeError: Network request failed$/, 0],
    ['answerLost', /^TypeError: Network request failed$/, 1],
  ])('the fault %j, once', async (fault, outcome, carriedOut) => {
    backend.fail('RecordAffiliateEvent', fault, { times: 1 });
    const seen = await client()
      .post(RecordAffiliateEventDocument, EVENT)
      .then(async (response) => `${response.status} ${await response.text()}`, String);
    expect(seen).toMatch(outcome);
    expect(eventsRecorded()).toBe(carriedOut);

    await client().send(RecordAffiliateEventDocument, EVENT);
    expect(eventsRecorded()).toBe(carriedOut + 1);
    expect(backend.requestsTo('RecordAffiliateEvent')).toHaveLength(2);
  });

  test('a held answer waits for its release, and can be aborted meanwhile', async () => {
    const release = backend.hold('Accounts');
    const controller = new AbortController();
    const answered = jest.fn();
    const held = client().send(AccountsDocument).then(answered);
    const aborted = client().post(AccountsDocument, {}, controller.signal);
    await client().send(RecordAffiliateEventDocument, EVENT);

    controller.abort();
    await expect(aborted).rejects.toMatchObject({ name: 'AbortError' });
    expect(answered).not.toHaveBeenCalled();
    release();
    await held;
    expect(answered).toHaveBeenCalled();
  });

  test.each([
    [false, 'ACTIVE_HAS_COMPLETED_KYC'],
    [true, 'PENDING'],
  ])('with progress held: %s, a pending check is %s a minute later', async (held, expected) => {
    const kycState = async () =>
      (await signedInAs(backend, 'kycPending').send(AccountsDocument)).fetchUserByClient?.kycState;
    if (held) backend.holdProgress();
    expect(await kycState()).toBe('PENDING');

    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    expect(await kycState()).toBe(expected);
    backend.moveOn();
    expect(await kycState()).toBe('ACTIVE_HAS_COMPLETED_KYC');
  });
});

test.each([
  '',
  'null',
  '{"query":"{ nope"}',
  '{"query":"query A { nope }"}',
  '{"operationName":"A"}',
])('the malformed request %j gets a GraphQL error', async (body) => {
  const headers = { authorization: `Bearer ${backend.tokensFor('funded').userJwt}` };
  const response = await backend.fetch(LOCAL_GRAPHQL_URL, { method: 'POST', headers, body });
  expect(await response.json()).toMatchObject({ errors: [{ message: expect.any(String) }] });
});

test("nobody reads another user's account", async () => {
  const id = backend.investor('newcomer').accounts[0]?.id ?? '';
  await expect(client().send(BankAccountInfoDocument, { id })).rejects.toThrow('Account not found');
});

test('an upload is accepted at its presigned address only, and answered with an ETag', async () => {
  const { presignedUploadUrl } = await client().send(PresignedUploadUrlDocument, {
    mimeType: 'image/png',
  });
  const put = (url: string) =>
    backend.fetch(url, {
      method: 'PUT',
      headers: { 'Content-Type': 'image/png' },
      body: new Uint8Array([1, 2]),
    });

  expect(presignedUploadUrl).toMatch(/^https:\/\/[^.]+\.s3\./);
  expect((await put(`${presignedUploadUrl}0`)).status).toBe(403);
  expect((await put(`${presignedUploadUrl}`)).headers.get('ETag')).toMatch(/^"[0-9a-f]{32}"$/);
});

test('it geocodes a zip code and serves the photos that loans name', async () => {
  const place = await backend.fetch(
    `${LOCAL_BACKEND_ORIGIN}/maps/api/geocode/json?address=23220,US`,
  );
  expect(await place.text()).toContain('Richmond');

  const photo = await backend.fetch(backend.world.loans[0]?.coverImageUrl ?? '');
  expect(Buffer.from(await photo.arrayBuffer()).toString('latin1', 1, 4)).toBe('PNG');
});

test('over HTTP it exposes Date and ETag across origins, and rejects a port in use', async () => {
  const { origin, close } = await backend.listen();
  try {
    const headers = await new Promise((resolve, reject) => {
      request(`${origin}/graphql`, { method: 'POST' }, (response) => resolve(response.headers))
        .on('error', reject)
        .end();
    });
    expect(headers).toMatchObject({
      date: expect.any(String),
      'access-control-allow-origin': '*',
      'access-control-expose-headers': 'Date, ETag',
    });
    await expect(createBackend().listen(Number(new URL(origin).port))).rejects.toMatchObject({
      code: 'EADDRINUSE',
    });
  } finally {
    await close();
  }
});
