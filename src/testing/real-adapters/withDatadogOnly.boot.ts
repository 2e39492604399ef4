import { waitFor } from '@testing-library/react-native';
import { findButton } from '../screenQueries';
import { startPhone, systemErrorHandler } from './startPhone';

test('a native crash report gets no secret from an uncaught error', async () => {
  await startPhone({ DATADOG_APPLICATION_ID: 'key', DATADOG_CLIENT_TOKEN: 'key' });
  await findButton('Log In to Your Account');

  ErrorUtils.getGlobalHandler()(new Error('Refused Bearer s3cret'), true);

  await waitFor(() => expect(systemErrorHandler).toHaveBeenCalled());
  expect(systemErrorHandler.mock.calls).toEqual([[new Error('Refused [stripped]'), true]]);
});
