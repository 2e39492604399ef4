import { screen, within } from '@testing-library/react-native';
import { DarkFlag, Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { renderApp } from '@/testing/renderApp';

const OPERATION = 'RequestPdfDownloadLink';

async function firstRow(name: RegExp) {
  const [row] = await screen.findAllByRole('button', { name });
  if (!row) throw new Error(`No row is named ${name}`);
  return row;
}

test('a snapshot opens on the web, a refused e-mail is explained, and rows stay masked', async () => {
  const { backend, user } = await renderApp({
    as: 'seasoned',
    screen: Navigation.TaxDocuments,
    standIns: { flags: { [DarkFlag.ShowConsolidated1099FormLink]: true } },
  });
  backend.fail(OPERATION, { payloadError: { detail: 'the form is being corrected' } });

  const snapshot = await firstRow(/view$/);
  expect(within(snapshot).getByText(/Consolidated 1099/)).not.toHaveProp('testID', 'unmask');
  await user.press(snapshot);
  expect(standIns.callsTo('links.open')).toEqual([
    [expect.stringContaining('/settings/documents?active_tab=tax_forms')],
  ]);
  expect(backend.requestsTo(OPERATION)).toEqual([]);

  await user.press(await firstRow(/email link$/));
  expect(await screen.findByText(/The form is being corrected\./)).toBeOnTheScreen();
});

test('documents that failed to load do not read as not yet issued', async () => {
  const { user } = await renderApp({
    as: 'seasoned',
    screen: Navigation.TaxDocuments,
    prepare: (backend) => backend.fail('TaxDocuments', 'dropped', { times: 1 }),
  });

  const tryAgain = await firstRow(/Try Again/);
  expect(screen.queryByText(/available/)).toBeNull();

  await user.press(tryAgain);
  expect(await firstRow(/email link$/)).toBeOnTheScreen();
});
