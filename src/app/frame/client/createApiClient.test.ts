import {
  GetUiInteractionsDocument,
  RecordUiInteractionDocument,
} from '@/app/api/generated/operations';
import { requestAppToken } from '@/app/frame/session/requestAppToken';
import { createApiClient, createMemory } from './createApiClient';

const connection = {
  url: 'https://backend.test',
  userJwt: 'user',
  consumerJwt: null,
  apiToken: null,
  fingerprint: null,
};
const createClient = () => createApiClient(connection, createMemory(), () => 'user', jest.fn());

test('a question joins none from before a change of its answer', async () => {
  const answers: ((response: Response) => void)[] = [];
  globalThis.fetch = () => new Promise((resolve) => answers.push(resolve));
  const client = createClient();
  const ask = () =>
    void client.query(GetUiInteractionsDocument, { interactions: [] }, { join: true });

  ask();
  ask();
  expect(answers).toHaveLength(1);

  const input = { interaction: 'HAS_ACCEPTED_INDEX_TERMS_AND_CONDITIONS' } as const;
  const change = client.mutate(RecordUiInteractionDocument, { input });
  answers[1]?.(Response.json({ data: { recordUiInteraction: {} } }));
  await change;
  ask();
  expect(answers).toHaveLength(3);
});

test('the request for an app token gives up early, since a log-in can be waiting for it', async () => {
  jest.useFakeTimers();
  globalThis.fetch = () => new Promise(() => undefined);
  const request = requestAppToken(createClient());

  jest.advanceTimersByTime(30_000);
  await expect(request).rejects.toThrow('Network request failed');
  jest.useRealTimers();
});
