import { screen, waitFor } from '@testing-library/react-native';
import {
  SIGN_UP_FORM_KEY,
  STORED_FUNDS_TRANSFER_KEY,
  STORED_PRODUCT_INVESTMENT_KEY,
  USER_PREFERENCES_KEY,
} from '@/app/frame/storage/storageKeys';
import { DarkFlag, Navigation } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { allowLogs } from '@/testing/allowLogs';
import { investmentDraft } from '@/testing/investmentDraft';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';
import { createBackend } from '../../../local-backend/createBackend.ts';
import { DEMO_LOGINS, DEMO_PASSWORD } from '../../../local-backend/seeds/investors.ts';

type App = Awaited<ReturnType<typeof renderApp>>;

const NOT_JSON = '{"amountCents":12\n\u0000';
const CORRUPT_TEXTS = [NOT_JSON, '[{"amountCents":[]}]', '-1e999', '{"length":{}}'];
const SESSION_KEYS = ['host', 'userJwtKey'];

const standIns = {
  pushPermission: 'granted',
  flags: { [DarkFlag.ShouldMobileObtainSeonFingerprint]: true },
} as const;

/**
 * Puts the text under each key of both stores just before the app first reads it, so a new key needs
 * no listing here. What the app has written by then is left alone.
 */
function corruptStores(text: string, { spared }: { spared: string[] }) {
  const corrupted: string[] = [];
  for (const store of [keyValueStore, secureStore]) {
    const { get, set } = store;
    const met = new Set(spared);
    jest.spyOn(store, 'get').mockImplementation(async (key) => {
      if (!met.has(key)) {
        met.add(key);
        corrupted.push(key);
        await set(key, text);
      }
      return get(key);
    });
  }
  return corrupted;
}

async function logIn({ user }: App) {
  const contact = await screen.findByLabelText(/^Email/);
  await user.paste(contact, DEMO_LOGINS.funded.email);
  await user.paste(screen.getByLabelText('Password'), DEMO_PASSWORD);
  await user.press(screen.getByTestId('logInButton'));
}

const appTokenIsRenewed = ({ backend }: App) =>
  waitFor(async () => {
    expect(backend.requestsTo('IssueApiConsumerJwt')).toHaveLength(1);
    expect(await secureStore.get('consumerJwtKey')).toMatch(/^Bearer /);
  });

async function expectDashboard() {
  await expectRoute(Navigation.Dashboard);
  await screen.findAllByText(/\$2,500/);
}

beforeEach(() => allowLogs('error fetching push notification configuration'));
afterEach(() => jest.restoreAllMocks());

describe.each(CORRUPT_TEXTS)('with %j under every key', (text) => {
  // A corrupt host or user token takes other values with it, which would then go untried.
  test.each([[[]], [['host']]])('but %j, a user can log in', async (spared: string[]) => {
    const app = await renderApp({ standIns });
    corruptStores(text, { spared });
    await app.restart({ signedOut: true });
    await appTokenIsRenewed(app);
    await expectRoute(Navigation.Landing);

    await openScreen(Navigation.LogIn);
    await logIn(app);

    await expectDashboard();
  });

  test('but those of the session, the user stays signed in', async () => {
    const corrupted = corruptStores(text, { spared: SESSION_KEYS });

    await renderApp({ as: 'funded', standIns });

    await expectDashboard();
    expect(corrupted).toEqual(expect.arrayContaining([USER_PREFERENCES_KEY, 'consumerJwtKey']));
  });
});

test('a user can log in when the secure store cannot read what it holds', async () => {
  allowLogs('Bad key');
  const app = await renderApp({ standIns });
  const unreadable = jest.spyOn(secureStore, 'get').mockRejectedValue(new Error('Bad key'));
  await app.restart({ signedOut: true });
  unreadable.mockRestore();
  await appTokenIsRenewed(app);

  await openScreen(Navigation.LogIn);
  await logIn(app);

  await expectDashboard();
});

test('a damaged app token that has not expired is replaced once the backend refuses it', async () => {
  const app = await renderApp({ standIns });
  await secureStore.set('consumerJwtKey', `${await secureStore.get('consumerJwtKey')}x`);
  await app.restart();
  await openScreen(Navigation.LogIn);

  await logIn(app);
  await appTokenIsRenewed(app);
  await logIn(app);

  await expectDashboard();
});

test('a stored transfer of an unknown kind is not sent as a one-time transfer', async () => {
  const [account] = createBackend().investor('funded').accounts;
  const transfer = {
    transferActivityType: 'editRecurrin',
    amountCents: 12_345,
    fromAccountType: 'external',
    fromBankAccountId: account?.bankTrustline.bankAccount?.id,
    toBankAccountId: account?.internalTrustline.bankAccount.id,
    toAccountId: account?.id,
  };
  const { backend, user } = await renderApp({
    as: 'funded',
    stored: { [STORED_FUNDS_TRANSFER_KEY]: transfer },
    screen: Navigation.TransferConfirmation,
  });

  await user.press(await screen.findByRole('button', { name: 'Move Money' }));

  await screen.findByText(/^It appears there was an error\./);
  expect(backend.requestsTo('CreateVerifiedFundsTransfer')).toEqual([]);
});

describe('records whose fields are of the wrong kind', () => {
  const WRONG = { a: {} };
  const fieldsOf = (names: string) =>
    Object.fromEntries(names.split(' ').map((name) => [name, WRONG]));
  const withWrongValues = (held: unknown): object =>
    typeof held === 'object' && held !== null
      ? Object.fromEntries(
          Object.entries(held).map(([name, each]) => [name, withWrongValues(each)]),
        )
      : WRONG;

  async function storedRecords() {
    const { uuid, accounts } = createBackend().investor('funded');
    return {
      [SIGN_UP_FORM_KEY]: fieldsOf(
        'amountCents email phoneNumber firstName lastName zipCode countryIsoCode entityType',
      ),
      [STORED_FUNDS_TRANSFER_KEY]: fieldsOf(
        'amountCents fromAccountDescription toAccountDescription fromBankAccountId interval scheduleStartOn recurringTransferSchedule',
      ),
      [STORED_PRODUCT_INVESTMENT_KEY]: withWrongValues(await investmentDraft('bank', 'WEEKLY')),
      [USER_PREFERENCES_KEY]: {
        [uuid]: {
          ...fieldsOf('softPromptCount failedFundsTransferDismissedAt'),
          accountsPreferences: { [accounts[0]?.id ?? '']: { investmentStrategy: WRONG } },
        },
      },
    };
  }

  async function expectReadable() {
    await waitFor(() => expect(screen.queryByTestId('screenBusy')).toBeNull());
    await screen.findAllByRole('button');
    expect(screen.queryAllByText(/NaN|undefined|Invalid Date|\[object/)).toEqual([]);
  }

  test.each([
    Navigation.TransferFunds,
    Navigation.RecurringTransfers,
    Navigation.MoveFunds,
    Navigation.TransferConfirmation,
    Navigation.InvestmentAmount,
    Navigation.InvestmentConfiguration,
    Navigation.InvestmentVerification,
    Navigation.InvestmentSuccess,
    Navigation.OnboardingInvestmentAmount,
    Navigation.OnboardingInvestmentConfirmation,
  ])('do not break %s', async (name) => {
    await renderApp({ as: 'funded', standIns, stored: await storedRecords(), screen: name });
    await expectRoute(name);
    await expectReadable();
  });

  test('do not break signing up', async () => {
    await renderApp({ stored: await storedRecords(), screen: Navigation.SignUpFlow });
    await expectRoute(Navigation.SignUpContactInformation);
    await expectReadable();
  });
});
