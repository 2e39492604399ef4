import { act, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { UiInteractionName } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { LOCAL_GRAPHQL_URL } from '@/platform/stand-ins/localBackend';
import { allowLogs } from '@/testing/allowLogs';
import { renderUi } from '@/testing/renderUi';
import { createBackend, type Backend } from '../../../../local-backend/createBackend.ts';
import { useStartPageAccountSummary } from '../account-data/useStartPageAccountSummary';
import { useUiInteractions } from '../account-data/useUiInteractions';
import { ApiClientWrapper } from '../client/ApiClientWrapper';
import { RequestDateProvider } from '../client/RequestDateProvider';
import { FeatureFlagProvider } from '../flags/FeatureFlagProvider';
import { NavigationProvider } from '../navigation/NavigationProvider';
import { UserPreferencesProvider } from '../preferences/UserPreferencesProvider';
import { OneSignalProvider } from '../push/OneSignalProvider';
import { useOneSignal } from '../push/useOneSignal';
import { useReferral } from '../referrals/useReferral';
import { AuthContext, type AuthContextValue } from '../session/useAuth';
import { AccountsProvider } from './AccountsProvider';
import { useAccounts } from './useAccounts';

let backend: Backend;

const investor = () => backend.investor('seasoned');

beforeEach(() => {
  backend = createBackend();
  globalThis.fetch = (url, init) => backend.fetch(String(url), init);
});

/** Runs a hook inside the providers of a session, and returns the way to its latest result. */
async function signIn<Result>(useHook: () => Result, { isAssumingIdentity = false } = {}) {
  const seen = jest.fn<void, [{ result: Result; isLoaded: boolean }]>();
  function Probe() {
    const result = useHook();
    const isLoaded = !useAccounts().loading;
    useEffect(() => seen({ result, isLoaded }));
    return null;
  }
  const userJwt = `Bearer ${backend.tokensFor('seasoned').userJwt}`;
  const session = { userJwt, host: 'staging', isAssumingIdentity } as AuthContextValue;

  await renderUi(
    <FeatureFlagProvider>
      <RequestDateProvider>
        <ApiClientWrapper userJwt={userJwt} consumerJwt={null} token={null} url={LOCAL_GRAPHQL_URL}>
          <NavigationProvider>
            <AuthContext value={session}>
              <AccountsProvider>
                <UserPreferencesProvider>
                  <OneSignalProvider>
                    <Probe />
                  </OneSignalProvider>
                </UserPreferencesProvider>
              </AccountsProvider>
            </AuthContext>
          </NavigationProvider>
        </ApiClientWrapper>
      </RequestDateProvider>
    </FeatureFlagProvider>,
  );
  await waitFor(() => expect(seen.mock.lastCall?.[0].isLoaded).toBe(true));
  await waitFor(() => expect(standIns.callsTo('featureFlags.identify')).not.toEqual([]));
  return () => seen.mock.lastCall?.[0].result as Result;
}

describe('accounts', () => {
  it('registers the user once, however often the accounts are loaded', async () => {
    const { email, uuid } = investor();
    const accounts = await signIn(useAccounts);
    await waitFor(() => expect(standIns.callsTo('supportChat.updateUser')).toHaveLength(1));

    investor().email = 'new@example.com';
    await act(() => accounts().refetchAccounts());
    await act(() => accounts().refetchAccounts());

    await waitFor(() => expect(standIns.callsTo('supportChat.updateUser')).toHaveLength(2));
    expect(standIns.callsTo('supportChat.logIn')).toEqual([[{ email, userId: uuid }]]);
    expect(standIns.callsTo('push.logIn')).toEqual([[uuid]]);
    expect(backend.requestsTo('AccountsIds')).toHaveLength(1);
  });

  it('keeps staff out of the user’s chats and notifications', async () => {
    investor().pushConfiguration = null;
    const push = await signIn(useOneSignal, { isAssumingIdentity: true });

    expect(standIns.callsTo('attribution.setCustomerId')).toEqual([[investor().uuid]]);
    expect(
      standIns.calls.filter(({ name }) => /^(supportChat|push|observability)\./.test(name)),
    ).toEqual([]);
    expect(push().showSoftPrompt).toBe(false);
  });

  it('keeps the last good answer through a failure, until the next one clears the error', async () => {
    const accounts = await signIn(useAccounts);
    backend.fail('Accounts', { status: 500 }, { times: 1 });
    await act(() => expect(accounts().refetchAccounts()).rejects.toThrow());
    expect(accounts()).toMatchObject({
      uuid: investor().uuid,
      accountsError: expect.stringContaining('difficulties'),
    });

    await act(() => accounts().refetchAccounts());
    expect(accounts().accountsError).toBeNull();
  });
});

it('counts interactions as loaded again after a failed recording, and remembers a good one', async () => {
  const interaction = UiInteractionName.FeedbackRequestLastSeen;
  const accountSecureId = investor().accounts[0]?.id;
  const flags = await signIn(() =>
    useUiInteractions({ accountSecureId, interactionNames: [interaction] }),
  );

  backend.fail('RecordUiInteraction', { status: 500 }, { times: 1 });
  await act(() => expect(flags().recordUiInteraction(interaction)).rejects.toThrow());
  expect(flags()).toMatchObject({ uiInteractionsLoaded: true, uiInteractions: [] });

  backend.fail('GetUiInteractions', { status: 500 });
  await act(() => flags().recordUiInteraction(interaction));
  await waitFor(() => expect(flags().uiInteractionsLoaded).toBe(true));
  expect(flags().hasPerformedUiInteraction(interaction)).toBe(true);
});

it('dates an account summary by the answer that last changed its interest', async () => {
  // The backend's own figure and clock cannot be set.
  function answerWith(expectedAccruedInterestCents: number, time: string) {
    const data = { startPageAccountSummary: { expectedAccruedInterestCents } };
    globalThis.fetch = async (url, init) =>
      JSON.parse(String(init?.body)).operationName === 'StartPageAccountSummary'
        ? Response.json({ data }, { headers: { date: `Mon, 01 Jun 2026 ${time} GMT` } })
        : backend.fetch(String(url), init);
  }
  answerWith(5, '10:00:00');
  const summary = await signIn(() => useStartPageAccountSummary({ accountSecureId: 'a' }));
  const hour = () => summary().startPageAccountSummaryRequestDate?.getUTCHours();

  await waitFor(() => expect(hour()).toBe(10));

  answerWith(5, '11:00:00');
  await act(() => summary().refetchStartPageAccountSummary());
  expect(hour()).toBe(10);

  answerWith(6, '12:00:00');
  await act(() => summary().refetchStartPageAccountSummary());
  expect(hour()).toBe(12);
});

it('loads a missing referral code again, so that the next share succeeds', async () => {
  // Navigation complains that there is no error screen here.
  allowLogs('was not handled by any navigator');
  backend.fail('ReferralSummaryForCurrentUser', { status: 500 }, { times: 1 });
  const referral = await signIn(useReferral);

  await act(() => referral().handleShare());
  await waitFor(() => expect(referral().referralCode).not.toBeNull());
  expect(standIns.callsTo('shareSheet.open')).toEqual([]);

  await act(() => void referral().handleShare());
  const invitation = `a \\$\\d+ bonus .* https://\\S+ or .* code, ${referral().referralCode}\\.`;
  expect(screen.getByText(new RegExp(invitation))).toBeOnTheScreen();
});
