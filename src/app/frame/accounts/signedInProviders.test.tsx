import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { DarkFlag, Navigation, UiInteractionName } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { renderUi } from '@/testing/renderUi';
import { useStartPageAccountSummary } from '../account-data/useStartPageAccountSummary';
import { useUiInteractions } from '../account-data/useUiInteractions';
import { ApiClientWrapper } from '../client/ApiClientWrapper';
import { RequestDateProvider } from '../client/RequestDateProvider';
import { FeatureFlagProvider } from '../flags/FeatureFlagProvider';
import { NavigationProvider } from '../navigation/NavigationProvider';
import { UserPreferencesProvider } from '../preferences/UserPreferencesProvider';
import { OneSignalProvider } from '../push/OneSignalProvider';
import { allCategories } from '../push/pushSubscription';
import { SoftPushPrompt } from '../push/SoftPushPrompt';
import { useOneSignal } from '../push/useOneSignal';
import { useReferral } from '../referrals/useReferral';
import { AuthContext, type AuthContextValue } from '../session/useAuth';
import { AccountsProvider } from './AccountsProvider';
import { useAccounts } from './useAccounts';

const ann = {
  id: '1',
  uuid: 'uuid-1',
  email: 'ann@example.com',
  firstName: 'Ann',
  lastName: 'Lee',
  myAccounts: [{ id: 'investor_a', type: 'INVESTOR' }],
};

const subscription = (on: boolean) => ({
  __typename: 'PushNotificationSubscriptionConfiguration',
  id: '1',
  ...allCategories(on),
});
const holding = (record: object | null) => ({
  pushNotificationSubscriptionConfigurationForCurrentUser: record,
});

const READ_PUSH = 'PushNotificationSubscriptionConfiguration';
const CREATE_PUSH = `Create${READ_PUSH}`;
const UPDATE_PUSH = `Update${READ_PUSH}`;

/** Each operation's answer. One that has none fails with status 500. */
let answers: Record<string, object | undefined>;
let requests: { operationName: string; variables: object }[];
let serverTime: string;

const sent = (name: string) => requests.filter(({ operationName }) => operationName === name);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  requests = [];
  serverTime = 'Mon, 01 Jun 2026 10:00:00 GMT';
  answers = {
    Accounts: { fetchUserByClient: ann },
    AccountsIds: { fetchUserByClient: { myAccounts: [] } },
    IntercomDigest: { intercomDigest: 'digest' },
    [READ_PUSH]: holding(subscription(false)),
    [CREATE_PUSH]: { createPushNotificationSubscriptionConfiguration: { errors: [] } },
    [UPDATE_PUSH]: { updatePushNotificationSubscriptionConfiguration: { errors: [] } },
  };
  globalThis.fetch = async (_url, init) => {
    const request = JSON.parse(init?.body as string) as (typeof requests)[number];
    requests.push(request);
    const data = answers[request.operationName];
    return new Response(JSON.stringify({ data }), {
      status: data ? 200 : 500,
      headers: { date: serverTime },
    });
  };
});

async function signIn<Result>(
  useHook: () => Result,
  { isAssumingIdentity = false, content = null as ReactNode } = {},
) {
  const seen = jest.fn<void, [{ result: Result; isLoaded: boolean }]>();
  function Probe() {
    const result = useHook();
    const isLoaded = !useAccounts().loading;
    useEffect(() => seen({ result, isLoaded }));
    return content;
  }
  const session = { userJwt: 'Bearer a', host: 'staging', isAssumingIdentity } as AuthContextValue;

  await renderUi(
    <FeatureFlagProvider>
      <RequestDateProvider>
        <ApiClientWrapper
          userJwt="Bearer a"
          consumerJwt={null}
          token="t"
          url="http://127.0.0.1/graphql"
        >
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
  await settle();
  return () => seen.mock.lastCall?.[0].result as Result;
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

describe('accounts', () => {
  it('registers the user once, however often the accounts are loaded', async () => {
    const accounts = await signIn(useAccounts);
    answers.Accounts = { fetchUserByClient: { ...ann, email: 'new@example.com' } };
    await act(() => accounts().refetchAccounts());
    await act(() => accounts().refetchAccounts());

    await waitFor(() => expect(standIns.callsTo('featureFlags.identify')).not.toEqual([]));
    expect(standIns.callsTo('supportChat.logIn')).toEqual([
      [{ email: ann.email, userId: ann.uuid }],
    ]);
    expect(standIns.callsTo('supportChat.updateUser')).toHaveLength(2);
    expect(standIns.callsTo('push.logIn')).toEqual([[ann.uuid]]);
    expect(sent('AccountsIds')).toHaveLength(1);
  });

  it('keeps staff out of the user’s chats and notifications', async () => {
    const push = await signIn(useOneSignal, { isAssumingIdentity: true });

    expect(standIns.callsTo('attribution.setCustomerId')).toEqual([[ann.uuid]]);
    expect(
      standIns.calls.filter(({ name }) => /^(supportChat|push|observability)\./.test(name)),
    ).toEqual([]);
    expect(push().showSoftPrompt).toBe(false);
  });

  it('keeps the last good answer through a failure, until the next one clears the error', async () => {
    const accounts = await signIn(useAccounts);
    answers.Accounts = undefined;
    await act(() => expect(accounts().refetchAccounts()).rejects.toThrow());
    expect(accounts()).toMatchObject({
      uuid: ann.uuid,
      accountsError: expect.stringContaining('difficulties'),
    });

    answers.Accounts = { fetchUserByClient: ann };
    await act(() => accounts().refetchAccounts());
    expect(accounts().accountsError).toBeNull();
  });
});

describe('push', () => {
  const content = <SoftPushPrompt screen={Navigation.Earnings} activity="repayment" />;
  const updatedTo = (on: boolean) => ({
    variables: { input: { pushNotificationSubscriptionConfiguration: allCategories(on) } },
  });

  it.each([
    ['none', holding(null), 1],
    ['a record', holding(subscription(false)), 0],
    ['a failure', undefined, 0],
  ])(
    'creates a subscription record only when there is none: %s',
    async (_name, answer, created) => {
      answers[READ_PUSH] = answer;
      await signIn(useOneSignal);
      expect(sent(CREATE_PUSH)).toHaveLength(created);
    },
  );

  it('subscribes and asks the system when the banner is accepted', async () => {
    const push = await signIn(useOneSignal, { content });
    answers[READ_PUSH] = holding(subscription(true));
    await userEvent.press(await screen.findByRole('button', { name: 'Yes, Notify Me' }));
    await userEvent.press(await screen.findByRole('button', { name: 'Allow' }));
    await settle();

    expect(push()).toMatchObject({ hasNotificationPermission: true, showSoftPrompt: false });
    expect(sent(UPDATE_PUSH)).toMatchObject([updatedTo(true)]);
    expect(standIns.callsTo('push.requestPermission')).toHaveLength(1);
    expect(standIns.callsTo('featureFlags.track').map(([name]) => name)).toEqual([
      'pushNotificationBannerTapped',
      'pushNotificationPromptAccepted',
      'pushNotificationDeviceAccepted',
    ]);
  });

  it('offers the modal once while the banner flag is off', async () => {
    standIns.set({ flags: { [DarkFlag.ShouldUserSeePushNotificationBanner]: false } });
    const push = await signIn(useOneSignal, { content });
    expect(push().notificationPromptState).toBe('none');

    await userEvent.press(await screen.findByText('Maybe Later'));
    expect(push().notificationPromptState).toBe('none');
    expect(screen.queryByText('Get Account Updates')).toBeNull();
  });

  it('asks the system once for a subscribed user, without a soft prompt', async () => {
    answers[READ_PUSH] = holding(subscription(true));
    const push = await signIn(useOneSignal);
    await userEvent.press(await screen.findByRole('button', { name: 'Don’t Allow' }));
    await settle();

    expect(standIns.callsTo('push.requestPermission')).toHaveLength(1);
    expect(push().notificationPromptState).toBe('none');
  });

  it('switches every category off when the permission is withdrawn', async () => {
    standIns.set({ pushPermission: 'granted' });
    answers[READ_PUSH] = holding(subscription(true));
    await signIn(useOneSignal);
    await act(() => standIns.set({ pushPermission: 'denied' }));
    await settle();

    expect(sent(UPDATE_PUSH)).toMatchObject([updatedTo(false)]);
  });
});

it('counts interactions as loaded again after a failed recording, and remembers a good one', async () => {
  const interaction = UiInteractionName.FeedbackRequestLastSeen;
  answers.GetUiInteractions = { uiInteractions: [] };
  const flags = await signIn(() =>
    useUiInteractions({ accountSecureId: 'a', interactionNames: [interaction] }),
  );

  await act(() => expect(flags().recordUiInteraction(interaction)).rejects.toThrow());
  expect(flags()).toMatchObject({ uiInteractionsLoaded: true, uiInteractions: [] });

  answers.RecordUiInteraction = { recordUiInteraction: { uiInteraction: { interaction } } };
  answers.GetUiInteractions = undefined;
  await act(() => flags().recordUiInteraction(interaction));
  await waitFor(() => expect(flags().uiInteractionsLoaded).toBe(true));
  expect(flags().hasPerformedUiInteraction(interaction)).toBe(true);
});

it('dates an account summary by the answer that last changed its interest', async () => {
  function answerWith(expectedAccruedInterestCents: number, time: string) {
    answers.StartPageAccountSummary = { startPageAccountSummary: { expectedAccruedInterestCents } };
    serverTime = `Mon, 01 Jun 2026 ${time} GMT`;
  }
  answerWith(5, '10:00:00');
  const summary = await signIn(() => useStartPageAccountSummary({ accountSecureId: 'a' }));
  const hour = () => summary().startPageAccountSummaryRequestDate?.getUTCHours();

  answerWith(5, '11:00:00');
  await act(() => summary().refetchStartPageAccountSummary());
  expect(hour()).toBe(10);

  answerWith(6, '12:00:00');
  await act(() => summary().refetchStartPageAccountSummary());
  expect(hour()).toBe(12);
});

it('loads a missing referral code again, so that the next share succeeds', async () => {
  // Navigation complains that there is no error screen here.
  jest.spyOn(console, 'error').mockImplementationOnce(() => undefined);
  answers.CurrentReferralCampaign = {
    currentReferralCampaign: { referredRewardAmountCents: 2500 },
  };
  const referral = await signIn(useReferral);

  answers.ReferralSummaryForCurrentUser = {
    referralSummaryForCurrentUser: { key: 'ann1', referralLink: 'https://example.com/ann1' },
  };
  await act(() => referral().handleShare());
  await waitFor(() => expect(referral().referralCode).toBe('ANN1'));
  expect(standIns.callsTo('shareSheet.open')).toEqual([]);

  await act(() => void referral().handleShare());
  expect(
    screen.getByText(/a \$25 bonus .*https:\/\/example.com\/ann1 or .* code, ANN1\./),
  ).toBeOnTheScreen();
});
