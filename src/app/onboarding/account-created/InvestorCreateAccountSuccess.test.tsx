import { screen, waitFor } from '@testing-library/react-native';
import { SELECTED_ACCOUNT_ID_KEY } from '@/app/frame/storage/storageKeys';
import { Navigation } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';

test('selects the investor account, and leads to the dashboard or to bank linking', async () => {
  const { backend, user } = await renderApp({ as: 'seasoned' });
  const account = backend.investor('seasoned').accounts.find(({ type }) => type === 'INVESTOR');
  const selectedId = () => keyValueStore.get(SELECTED_ACCOUNT_ID_KEY);
  expect(await selectedId()).not.toBe(account?.id);

  await openScreen(Navigation.InvestorCreateAccountSuccess);
  await waitFor(async () => expect(await selectedId()).toBe(account?.id));
  await pressBackKey();
  await expectRoute(Navigation.Dashboard);

  await openScreen(Navigation.InvestorCreateAccountSuccess);
  await user.press(await screen.findByRole('button', { name: 'Add Funds' }));
  // This account has a bank, so the linking screen goes straight on to its result.
  await expectRoute(Navigation.LinkBankSuccess);
});
