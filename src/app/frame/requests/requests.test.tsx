import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AccountsDocument, TypedDocumentString } from '@/app/api/generated/operations';
import { useDoubt } from '@/app/frame/accounts/useDoubt';
import { ApiClientWrapper, useApi } from '@/app/frame/client/ApiClientWrapper';
import { RequestDateProvider } from '@/app/frame/client/RequestDateProvider';
import { FeatureFlagProvider } from '@/app/frame/flags/FeatureFlagProvider';
import { NavigationProvider } from '@/app/frame/navigation/NavigationProvider';
import { AuthProvider } from '@/app/frame/session/AuthProvider';
import { OverlayLayerProvider } from '@/app/ui/overlay/OverlayLayerProvider';
import { Navigation, strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { useApiMutation } from './useApiMutation';
import { useApiQuery } from './useApiQuery';
import { usePagedList } from './usePagedList';
import { useRecaptchaMutation } from './useRecaptchaMutation';

const BALANCE = new TypedDocumentString<{ balance: number }, { id: string }>('query Balance');
const LETTERS = new TypedDocumentString<{ letters: string[] }, { after?: string }>('query Letters');
const PAY = new TypedDocumentString<
  { pay: { id: string } | null },
  { input: { cents: number; recaptchaResponseToken?: string } }
>('mutation Pay');

// These tests are about the order of answers, so each request waits until the test answers it.
let requests: {
  variables: { input?: Record<string, unknown>; after?: string };
  respond(response: Response | Promise<Response>): void;
}[];

beforeEach(() => {
  requests = [];
  globalThis.fetch = (_url, init) =>
    new Promise((respond) => requests.push({ ...JSON.parse(String(init?.body)), respond }));
});

afterEach(() => {
  jest.useRealTimers();
  tokens.consumerJwt = null;
});

async function respond(index: number, response: () => Response | Promise<Response>) {
  await waitFor(() => expect(requests.length).toBeGreaterThan(index));
  await act(async () => {
    requests[index]?.respond(response());
    await new Promise((resolve) => setTimeout(resolve, 20));
  });
}

const json =
  (data: object, status = 200) =>
  () =>
    new Response(JSON.stringify({ data }), { status });

const nothing = async () => undefined;
const tokens = { userJwt: null, consumerJwt: null as string | null };
const setters = { fetchHost: nothing, setUserJwt: nothing, setConsumerJwt: nothing };

function wrapper({ children }: { children: ReactNode }) {
  return (
    <OverlayLayerProvider>
      <FeatureFlagProvider>
        <RequestDateProvider>
          <ApiClientWrapper {...tokens} token="build" url="https://backend.test">
            <NavigationProvider>
              <AuthProvider {...tokens} {...setters} host="local" hasBackend={false}>
                {children}
              </AuthProvider>
            </NavigationProvider>
          </ApiClientWrapper>
        </RequestDateProvider>
      </FeatureFlagProvider>
    </OverlayLayerProvider>
  );
}

/** Starts something whose promise stays pending until the test answers its request. */
async function start<Result>(action: () => Promise<Result>) {
  let outcome: Promise<unknown> = Promise.resolve();
  await act(async () => {
    outcome = action().catch((failure: unknown) => failure);
  });
  return { outcome };
}

const generic = strings.RESULTS.ERROR_MESSAGE;
const paid = json({ pay: { id: '1', errors: [] } });
const noData = () => new Response('{"data":null}');
const dropped = () => Promise.reject(new TypeError('Failed to fetch'));
const refusal = (error: object) => json({ pay: { id: '1', errors: [error] } });

describe('a mutation', () => {
  test.each([
    ['a success', paid, { id: '1' }],
    ['no payload', json({ pay: null }), { kind: 'noPayload', text: generic }],
    ['no data', noData, { kind: 'noPayload', text: generic }],
    [
      'a refusal',
      refusal({ status: '422', detail: 'too much', code: 'LIMIT' }),
      { kind: 'refused', text: 'Too much.', codes: ['LIMIT'], payload: { id: '1' } },
    ],
    ['a refusal without words', refusal({}), { kind: 'refused', text: generic, handled: false }],
    ['a null for a refusal', json({ pay: { id: '1', errors: [null] } }), { kind: 'refused' }],
    ['a 500', json({}, 500), { kind: 'transport', text: strings.ERROR.TECHNICAL_DIFFICULTIES }],
    ['an outage page', () => new Response('<html>'), { kind: 'transport', handled: true }],
    ['a dropped connection', dropped, { kind: 'transport', text: 'Network request failed' }],
  ])('that meets %s', async (_, response, expected) => {
    const { result } = await renderHook(() => useApiMutation(PAY), { wrapper });
    const { outcome } = await start(() => result.current.mutate({ input: { cents: 5 } }));
    expect(result.current.loading).toBe(true);

    await respond(0, response);
    expect(await outcome).toMatchObject(expected);
    expect(result.current.loading).toBe(false);
    expect(requests).toHaveLength(1);
  });

  test('fails as a dropped connection after a minute without an answer, and is not resent', async () => {
    jest.useFakeTimers();
    const { result } = await renderHook(() => useApiMutation(PAY), { wrapper });
    const { outcome } = await start(() => result.current.mutate({ input: { cents: 5 } }));

    await act(() => jest.advanceTimersByTimeAsync(59_000));
    expect(result.current.loading).toBe(true);
    await act(() => jest.advanceTimersByTimeAsync(2_000));
    expect(await outcome).toMatchObject({ kind: 'transport', text: 'Network request failed' });
    expect(requests).toHaveLength(1);
  });

  test('reloads the queries that it made stale', async () => {
    const { result } = await renderHook(
      () => ({
        ...useApiQuery(BALANCE, { variables: { id: 'a' } }),
        ...useApiMutation(PAY, { refetchQueries: [BALANCE] }),
      }),
      { wrapper },
    );
    await respond(0, json({ balance: 10 }));
    await start(() => result.current.mutate({ input: { cents: 5 } }));
    await respond(1, paid);
    await respond(2, json({ balance: 5 }));
    expect(result.current.data).toEqual({ balance: 5 });
  });
});

test('after a refusal all that is shown is read again in turn, and a failure changes nothing', async () => {
  const { result } = await renderHook(
    () => ({
      letters: useApiQuery(LETTERS).data,
      ...useApiMutation(PAY),
      ...useApiQuery(BALANCE, { variables: { id: 'a' } }),
    }),
    { wrapper },
  );
  await respond(0, json({ letters: ['a'] }));
  await respond(1, json({ balance: 10 }));
  await start(() => result.current.mutate({ input: { cents: 5 } }));

  await respond(2, refusal({}));
  expect(requests).toHaveLength(4);
  await respond(3, json({}, 500));
  await respond(4, json({ letters: ['b'] }));
  expect(result.current).toMatchObject({
    data: { balance: 10 },
    failed: false,
    letters: { letters: ['b'] },
  });
});

describe('after a mutation that may have been carried out', () => {
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const accounts = json({ fetchUserByClient: {} });

  /** Sends the mutation once the accounts and the balance are there. */
  async function renderPay() {
    jest.useFakeTimers({ advanceTimers: true });
    const { result } = await renderHook(
      () => ({
        ...useDoubt(useApiQuery(AccountsDocument, { variables: { typeNames: [] } }).recheck),
        ...useApiMutation(PAY),
        ...useApiQuery(BALANCE, { variables: { id: 'a' } }),
      }),
      { wrapper },
    );
    await respond(0, accounts);
    await respond(1, json({ balance: 10 }));
    const pay = () => start(() => result.current.mutate({ input: { cents: 5 } }));
    await pay();
    return { result, pay };
  }

  test.each([
    ['a dropped connection', dropped],
    ['a 500', json({}, 500)],
    ['GraphQL errors', () => new Response('{"errors":[{"message":"No"}]}')],
    ['no payload', json({ pay: null })],
    ['no data', noData],
  ])('the accounts are asked, then the rest, and all twice more (%s)', async (_, response) => {
    const { result } = await renderPay();
    await respond(2, response);
    const reports = standIns.callsTo('errorReporter.error').length;

    await respond(3, dropped);
    expect(requests).toHaveLength(4);
    await wait(5_000);
    await respond(4, accounts);
    await respond(5, json({}, 500));
    expect(result.current).toMatchObject({ data: { balance: 10 }, failed: false });
    expect(standIns.callsTo('errorReporter.error')).toHaveLength(reports);

    await wait(10_000);
    await respond(6, accounts);
    expect(result.current.accountsInDoubt).toBe(true);
    await respond(7, json({ balance: 5 }));
    expect(result.current).toMatchObject({ data: { balance: 5 }, accountsInDoubt: false });

    await wait(45_000);
    await respond(8, accounts);
    await respond(9, json({ balance: 0 }));
    expect(result.current).toMatchObject({ data: { balance: 0 }, accountsInDoubt: false });
    await wait(60_000);
    expect(requests).toHaveLength(10);
  });

  test('an answer that is lost during the last read counts too', async () => {
    const { result, pay } = await renderPay();
    await respond(2, dropped);
    await respond(3, accounts);
    await respond(4, json({ balance: 10 }));
    await wait(10_000);
    await respond(5, accounts);
    await pay();
    await act(async () => requests.slice(6).forEach((request) => request.respond(dropped())));

    await respond(8, accounts);
    expect(result.current.accountsInDoubt).toBe(true);
  });

  test('an answer that is lost later does not put off the last look', async () => {
    const { pay } = await renderPay();
    await respond(2, dropped);
    for (const index of [3, 4]) await respond(index, accounts);
    await wait(10_000);
    for (const index of [5, 6]) await respond(index, accounts);

    await wait(20_000);
    await pay();
    await respond(7, dropped);
    for (const index of [8, 9]) await respond(index, accounts);
    await wait(10_000);
    for (const index of [10, 11]) await respond(index, accounts);

    expect(requests).toHaveLength(12);
    await wait(20_000);
    expect(requests).toHaveLength(13);
  });
});

describe('a guarded mutation', () => {
  const usePay = () => useRecaptchaMutation(PAY, { screen: Navigation.TransferConfirmation });

  test('never sends one token twice', async () => {
    const { result } = await renderHook(usePay, { wrapper });
    for (const attempt of [0, 1]) {
      await start(() => result.current.mutate({ input: { cents: 5 } }));
      await respond(attempt, json({}, 500));
    }

    const [first, second] = requests.map(({ variables }) => variables.input);
    expect(first).toEqual({
      cents: 5,
      recaptchaResponseToken: expect.any(String),
      recaptchaAction: 'createVerifiedFundsTransfer',
      recaptchaVersion: 'GOOGLE_RECAPTCHA_ENTERPRISE_V1',
      recaptchaSiteKey: expect.any(String),
    });
    expect(second?.recaptchaResponseToken).not.toBe(first?.recaptchaResponseToken);
  });

  test('sends nothing without a token', async () => {
    allowLogs('No anti-abuse token');
    standIns.set({ failingCalls: ['antiAbuse.execute'] });
    const { result } = await renderHook(usePay, { wrapper });
    const { outcome } = await start(() => result.current.mutate({ input: { cents: 5 } }));

    expect(await outcome).toMatchObject({ kind: 'antiAbuse', text: generic });
    expect(requests).toEqual([]);
  });
});

describe('a query', () => {
  const renderBalance = (id: string) =>
    renderHook(
      (props: { id: string }) => useApiQuery(BALANCE, { variables: props, skip: !props.id }),
      {
        wrapper,
        initialProps: { id },
      },
    );

  test("never shows another question's answer", async () => {
    const { result, rerender } = await renderBalance('');
    expect([result.current.loading, requests]).toEqual([false, []]);

    await rerender({ id: 'a' });
    await respond(0, json({ balance: 1 }));
    await start(result.current.refetch);
    await rerender({ id: 'b' });
    expect(result.current).toMatchObject({ data: undefined, loading: true });

    await respond(2, json({ balance: 2 }));
    await respond(1, json({ balance: 1 }));
    expect(result.current).toMatchObject({ data: { balance: 2 }, loading: false });
  });

  test('takes overlapping answers as they come, but never an older one', async () => {
    const { result } = await renderBalance('a');
    await start(result.current.refetch);
    const { outcome } = await start(result.current.refetch);

    await respond(0, json({ balance: 0 }));
    expect(result.current).toMatchObject({ data: { balance: 0 }, loading: true });
    await respond(2, json({ balance: 2 }));
    await respond(1, json({ balance: 1 }));
    expect(result.current).toMatchObject({ data: { balance: 2 }, loading: false });
    expect(await outcome).toEqual({ balance: 2 });
  });

  test.each([
    ['a first answer', 0],
    ['a later answer', 1],
  ])('takes %s though a recheck has failed meanwhile', async (_, earlierAnswers) => {
    const { result } = await renderBalance('a');
    if (earlierAnswers > 0) {
      await respond(0, json({ balance: 15 }));
      await start(result.current.refetch);
    }
    await start(result.current.recheck);
    await respond(earlierAnswers + 1, dropped);

    await respond(earlierAnswers, json({ balance: 10 }));
    expect(result.current).toMatchObject({ data: { balance: 10 }, failed: false, loading: false });
  });

  test('is asked again when a mutation has been answered before its reload', async () => {
    const { result, rerender } = await renderHook(
      () => ({ ...useApiMutation(PAY), ...useApiQuery(BALANCE, { variables: { id: 'a' } }) }),
      { wrapper },
    );
    await respond(0, json({ balance: 10 }));
    await start(result.current.refetch);
    await start(() => result.current.mutate({ input: { cents: 5 } }));
    await respond(1, json({ balance: 9 }));
    expect(result.current).toMatchObject({ data: { balance: 9 }, loading: false });

    await start(result.current.refetch);
    tokens.consumerJwt = 'a renewed app token';
    await rerender(undefined);
    await respond(2, paid);
    await respond(3, json({ balance: 9 }));
    expect(result.current.loading).toBe(true);
    await respond(4, json({ balance: 5 }));
    expect(result.current).toMatchObject({ data: { balance: 5 }, loading: false });
  });

  test.each([
    ['a 500', json({}, 500), false, undefined],
    ['a null root', json({ balance: null }), false, undefined],
    ['a 500 while it keeps its last answer', json({}, 500), true, { balance: 1 }],
  ])('is reloaded and meets %s', async (_, response, keepsLastAnswer, data) => {
    const { result } = await renderHook(
      () => useApiQuery(BALANCE, { variables: { id: 'a' }, keepsLastAnswer }),
      { wrapper },
    );
    await respond(0, json({ balance: 1 }));
    const { outcome } = await start(result.current.refetch);
    await respond(1, response);

    expect(await outcome).toBeUndefined();
    expect(result.current).toMatchObject({ data, failed: true, loading: false });
  });

  test('gets no null entries', async () => {
    const { result } = await renderHook(() => useApiQuery(LETTERS), {
      wrapper,
    });
    await respond(0, json({ letters: ['a', null, 'b'] }));
    expect(result.current.data).toEqual({ letters: ['a', 'b'] });
  });

  test('starts from a cached answer, but from none that was asked for before a mutation', async () => {
    const { result, rerender } = await renderHook(
      ({ skip }: { skip: boolean }) => ({
        ...useApiQuery(BALANCE, { variables: { id: 'a' }, skip, fetchPolicy: 'cache-and-network' }),
        ...useApiMutation(PAY),
      }),
      { wrapper, initialProps: { skip: false } },
    );
    async function visitAgain() {
      await rerender({ skip: true });
      await rerender({ skip: false });
      return result.current.data;
    }
    await respond(0, json({ balance: 10 }));
    expect(await visitAgain()).toEqual({ balance: 10 });

    await start(() => result.current.mutate({ input: { cents: 5 } }));
    await respond(2, paid);
    await respond(1, json({ balance: 10 }));
    expect(await visitAgain()).toBeUndefined();
    await respond(3, json({ balance: 5 }));
  });

  test("keeps a mutation's answer over a reload that was already under way", async () => {
    const { result } = await renderBalance('a');
    await respond(0, json({ balance: 10 }));
    await start(result.current.refetch);
    await act(async () => result.current.setData(() => ({ balance: 5 })));
    await respond(1, json({ balance: 10 }));
    expect(result.current.data).toEqual({ balance: 5 });

    await respond(2, json({ balance: 5 }));
    expect(result.current.loading).toBe(false);
  });
});

test('a paged list is asked again as far as it is shown', async () => {
  const { result } = await renderHook(
    () => ({
      ...useApi(),
      ...usePagedList(LETTERS, {
        variables: (lastAnswer) => ({ after: lastAnswer?.letters.at(-1) }),
        readPage: ({ letters }) => letters,
      }),
    }),
    { wrapper },
  );
  await respond(0, json({ letters: ['a'] }));
  await start(result.current.loadMore);
  await respond(1, json({ letters: ['b'] }));

  await act(async () => result.current.mountedQueries.recheck([LETTERS]));
  await respond(2, json({ letters: ['A'] }));
  expect(result.current.items).toEqual(['a', 'b']);
  await respond(3, json({ letters: ['B'] }));
  expect(result.current).toMatchObject({ items: ['A', 'B'], loading: false });
});

test('a paged list appends each page once, retries a failed one, yields to a refresh and ends at a repeat', async () => {
  const { result } = await renderHook(
    () =>
      usePagedList(LETTERS, {
        variables: (lastAnswer) => ({ after: lastAnswer?.letters.at(-1) }),
        readPage: ({ letters }) => letters,
        keyOf: (letter) => letter,
      }),
    { wrapper },
  );
  await respond(0, json({ letters: ['a'] }));
  await start(() => Promise.all([result.current.loadMore(), result.current.loadMore()]));
  await respond(1, json({}, 500));
  expect(result.current).toMatchObject({ items: ['a'], failed: true, loading: false });

  await start(result.current.loadMore);
  await start(result.current.refresh);
  await respond(3, json({ letters: ['A'] }));
  await respond(2, json({ letters: ['b'] }));
  expect(result.current).toMatchObject({ items: ['A'], failed: false, hasMore: true });

  await start(result.current.loadMore);
  await respond(4, json({ letters: ['B'] }));
  await start(result.current.loadMore);
  await respond(5, json({ letters: ['A', 'B'] }));
  await start(result.current.loadMore);
  expect(result.current).toMatchObject({ items: ['A', 'B'], hasMore: false });
  expect(requests.map(({ variables }) => variables.after)).toEqual([
    undefined,
    'a',
    'a',
    undefined,
    'A',
    'B',
  ]);
});
