import {
  GetUiInteractionsDocument,
  RecordUiInteractionDocument,
} from '@/app/api/generated/operations';
import { createApiClient, createMemory } from './createApiClient';

test('a question joins none from before a change of its answer', async () => {
  const answers: ((response: Response) => void)[] = [];
  globalThis.fetch = () => new Promise((resolve) => answers.push(resolve));
  const connection = {
    url: 'https://backend.test',
    userJwt: 'user',
    consumerJwt: null,
    apiToken: null,
    fingerprint: null,
  };
  const client = createApiClient(connection, createMemory(), () => 'user', jest.fn());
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
