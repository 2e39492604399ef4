import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import {
  SIGN_UP_FORM_KEY,
  STORED_FUNDS_TRANSFER_KEY,
  STORED_PRODUCT_INVESTMENT_KEY,
} from '@/app/frame/storage/storageKeys';
import { Navigation, strings } from '@/app/vocabulary';
import { createBackend } from '../../local-backend/createBackend.ts';
import type { InvestorKey } from '../../local-backend/seeds/investors.ts';
import { linkBank } from '../../local-backend/world/accounts.ts';
import { dayOf, daysAhead } from '../../local-backend/world/calendar.ts';
import { invest } from '../../local-backend/world/ledger.ts';
import { found } from '../../local-backend/world/refuse.ts';
import { isOnOffer } from '../../local-backend/world/securities.ts';
import type { Account, FundsTransfer, Schedule, User } from '../../local-backend/world/types.ts';
import { investmentDraft } from './investmentDraft';
import { expectRoute, renderApp } from './renderApp';
import { renderOnboardingStep } from './renderOnboardingStep';
import { swipe, swipeRow } from './screenQueries';

type App = Awaited<ReturnType<typeof renderApp>>;
type Start = NonNullable<Parameters<typeof renderApp>[0]>;

/** One way in which a user moves money, invests or cancels. */
export interface Order {
  name: string;
  operation: string;
  as: InvestorKey;
  /** Starts the app and fills in everything that the order needs. */
  open: (start: Start) => Promise<App>;
  /** Opens the dialog that holds the button, where there is one. Every attempt starts here. */
  ask?: () => Promise<void>;
  button: string;
  /** What the screen shows of the order, before a failure and after it. */
  shows: string | RegExp;
  /** For a screen that reads again after a lost answer, and so finds the order carried out. */
  showsAfterLostAnswer?: string;
  /** For a screen that moves on as soon as the accounts tell of the order. */
  movesOnAfterLostAnswer?: true;
  /** The request's input, less its anti-abuse fields. Asked for once the order is open. */
  input: (investor: User) => object;
  /** A new try places no second order, so a lost answer is told of as any failure. */
  repeatsSafely?: true;
  /** The text that tells of a failure, and the button that puts it away. */
  failure: { text: string | RegExp; button: string };
  success: { route: Navigation } | { text: string | RegExp };
  /** Rises by one each time that the backend carries the order out. */
  count: (investor: User) => number;
}

const snackbar = (text: string | RegExp) => ({ text, button: 'Dismiss message' });
const GENERAL_SNACKBAR = snackbar(/^It appears there was an error\./);
const ERROR_SCREEN = { text: 'Try Again', button: 'Try Again' };

const investmentsOf = ({ accounts }: User) => accounts.flatMap(({ investments }) => investments);
const transfers = (direction: FundsTransfer['direction']) => (investor: User) =>
  investor.transfers.filter((transfer) => transfer.direction === direction).length;
const allSchedules = ({ schedules }: User) => schedules.length;
const editedSchedules = ({ schedules }: User) =>
  schedules.filter(({ amountCents }) => amountCents === 7550).length;
const removedSchedules = ({ schedules }: User) =>
  schedules.filter(({ removedAt }) => removedAt).length;

export const findButton = (name: string | RegExp) =>
  screen.findByRole('button', { name, busy: false });

async function press({ user }: App, name: string | RegExp) {
  await user.press(await findButton(name));
}

async function formHasLoaded(testID: string) {
  await screen.findByTestId(testID);
  await waitFor(() => expect(screen.queryByTestId('screenBusy')).toBeNull());
}

async function editSchedule(start: Start, testID: string) {
  const app = await renderApp({ ...start, screen: Navigation.TransfersAndInvestments });
  await swipeRow(testID, 'Edit');
  await formHasLoaded('currencyInput');
  return app;
}

// Every backend seeds the same ids.
const { investor: seeded, world: seededWorld } = createBackend();

function idsOf(account: Account | undefined) {
  return {
    account: account?.id,
    bank: account?.bankTrustline.bankAccount?.id,
    cash: account?.internalTrustline.bankAccount.id,
    trustline: Number(account?.internalTrustline.id),
  };
}

// These two share a bank, which lists the first as its account. A mix-up shows on the second.
const first = idsOf(seeded('seasoned').accounts[0]);
const second = idsOf(seeded('seasoned').accounts[1]);
const funded = idsOf(seeded('funded').accounts[0]);
const [transferSchedule, , investmentSchedule] = seeded('seasoned').schedules;

const CORBEL = seededWorld.corbel.id;

const dayIn = (days: number) => `${dayOf(daysAhead(days))}T12:00:00.000Z`;
const FROM_BANK = { sourceType: 'DwollaBankAccount', destinationType: 'AlderquayInvestorAccount' };

const fundsTransfer = (from?: string, to?: string) => ({
  fundsTransfer: {
    accountId: second.account,
    fromBankAccountId: from,
    toBankAccountId: to,
    amountCents: 7550,
  },
});

const investedDeposit = (ids: typeof funded, amountCents: number) => ({
  fundsTransfer: {
    accountId: ids.account,
    fromBankAccountId: ids.bank,
    toBankAccountId: ids.cash,
    amountCents,
    targetSecurityId: CORBEL,
    targetSecurityType: 'Reit',
  },
});

const scheduleChange = (schedule: Schedule | undefined) => ({
  id: Number(schedule?.id),
  recurringTransferSchedule: {
    amountCents: 7550,
    scheduleStartOn: `${schedule?.scheduleStartOn}T12:00:00.000Z`,
  },
});

const transferConfirmation = {
  as: 'seasoned',
  button: 'Move Money',
  shows: '$75.50',
  failure: GENERAL_SNACKBAR,
  success: { route: Navigation.FundsTransferSuccess },
} as const;

const oneTimeTransfer = (fromBankAccountId?: string, toBankAccountId?: string) => ({
  ...transferConfirmation,
  async open(start: Start) {
    const prefill: FundsTransferParams = { amountCents: 7550, fromBankAccountId, toBankAccountId };
    const stored = { [STORED_FUNDS_TRANSFER_KEY]: prefill };
    const app = await renderApp({ ...start, stored, screen: Navigation.TransferFunds });
    await press(app, 'Continue');
    await expectRoute(Navigation.TransferConfirmation);
    return app;
  },
});

const productInvestment = (...choices: Parameters<typeof investmentDraft>) =>
  ({
    as: 'funded',
    async open(start: Start) {
      const stored = { [STORED_PRODUCT_INVESTMENT_KEY]: await investmentDraft(...choices) };
      return renderApp({ ...start, stored, screen: Navigation.InvestmentVerification });
    },
    button: 'Invest',
    shows: '$123.45',
    failure: ERROR_SCREEN,
    success: { route: Navigation.InvestmentSuccess },
  }) as const;

const scheduleCancellation = (testID: string) =>
  ({
    as: 'seasoned',
    open: (start: Start) => renderApp({ ...start, screen: Navigation.TransfersAndInvestments }),
    ask: () => swipeRow(testID, 'Cancel'),
    button: 'Yes, Cancel',
    shows: 'Recurring Transfers & Investments (3)',
    showsAfterLostAnswer: 'Recurring Transfers & Investments (2)',
    failure: { text: 'Cancel Failed', button: 'Ok' },
    success: { text: 'Recurring Transfers & Investments (2)' },
    count: removedSchedules,
  }) as const;

const investmentCancellation = {
  button: 'Yes, Cancel',
  failure: snackbar('Error. Try again'),
  success: { text: 'Investment cancelled' },
};

export const ORDERS: Order[] = [
  {
    name: 'a deposit',
    operation: 'CreateVerifiedFundsTransfer',
    ...oneTimeTransfer(second.bank, second.cash),
    input: () => fundsTransfer(second.bank, second.cash),
    count: transfers('in'),
  },
  {
    name: 'a withdrawal',
    operation: 'CreateVerifiedFundsTransfer',
    ...oneTimeTransfer(second.cash, second.bank),
    input: () => fundsTransfer(second.cash, second.bank),
    count: transfers('out'),
  },
  {
    name: 'a transfer between accounts',
    operation: 'CreateAccountTransfer',
    ...oneTimeTransfer(first.cash, second.cash),
    input: () => ({
      accountTransfer: {
        originAccountSecureId: first.account,
        destinationAccountSecureId: second.account,
        amountCents: 7550,
      },
    }),
    count: transfers('internal'),
  },
  {
    name: 'a new recurring transfer',
    operation: 'CreateRecurringTransferSchedule',
    ...transferConfirmation,
    as: 'funded',
    async open(start) {
      const app = await renderApp({ ...start, screen: Navigation.RecurringTransfers });
      await formHasLoaded('roundUpSettingsScreen');
      await app.user.press(screen.getByTestId('recurringFrequencyDropdown'));
      await app.user.press(await screen.findByRole('radio', { name: 'Weekly' }));
      await screen.findByText('Next Transfer On:');
      await fireEvent.changeText(screen.getByTestId('currencyInput'), '7550');
      await press(app, 'Continue');
      await expectRoute(Navigation.TransferConfirmation);
      return app;
    },
    input: () => ({
      accountSecureId: funded.account,
      recurringTransferSchedule: {
        ...FROM_BANK,
        amountCents: 7550,
        interval: 'WEEKLY',
        scheduleStartOn: dayIn(1),
      },
    }),
    count: allSchedules,
  },
  {
    name: 'a changed recurring transfer',
    operation: 'UpdateRecurringTransferSchedule',
    ...transferConfirmation,
    async open(start) {
      const app = await editSchedule(start, 'recurringInvestment0');
      await fireEvent.changeText(screen.getByTestId('currencyInput'), '7550');
      await press(app, 'Continue');
      await expectRoute(Navigation.TransferConfirmation);
      return app;
    },
    input: () => scheduleChange(transferSchedule),
    count: editedSchedules,
  },
  {
    name: 'a recurring transfer cancelled from its form',
    operation: 'RemoveRecurringTransferSchedule',
    ...transferConfirmation,
    async open(start) {
      const app = await editSchedule(start, 'recurringInvestment0');
      await press(app, 'Cancel Recurring Transfer');
      await expectRoute(Navigation.TransferConfirmation);
      return app;
    },
    button: 'Yes, Cancel',
    shows: '$400.00',
    input: () => ({ id: Number(transferSchedule?.id) }),
    success: { route: Navigation.TransferOptions },
    count: removedSchedules,
  },
  {
    name: 'a recurring transfer cancelled from the list',
    operation: 'RemoveRecurringTransferSchedule',
    ...scheduleCancellation('recurringInvestment0'),
    input: () => ({ id: Number(transferSchedule?.id) }),
  },
  {
    name: 'an investment paid by the bank',
    operation: 'CreateTransferLinkedInvestment',
    ...productInvestment('bank'),
    input: () => investedDeposit(funded, 12_345),
    count: transfers('in'),
  },
  {
    name: 'an investment paid from cash',
    operation: 'PurchaseInvestments',
    ...productInvestment('account'),
    input: () => ({
      trustlineId: funded.trustline,
      children: [{ securityId: Number(CORBEL), amountCents: 12_345 }],
    }),
    count: (investor) => investmentsOf(investor).length,
  },
  {
    name: 'a new recurring investment',
    operation: 'CreateRecurringFtLinkedInvestmentSchedule',
    ...productInvestment('bank', 'MONTHLY'),
    input: () => ({
      accountSecureId: funded.account,
      recurringTransferScheduleWithTargetSecurity: {
        ...FROM_BANK,
        amountCents: 12_345,
        interval: 'MONTHLY',
        scheduleStartOn: dayIn(3),
        targetSecurityId: Number(CORBEL),
        targetSecurityType: 'Reit',
      },
    }),
    count: allSchedules,
  },
  {
    name: 'a changed recurring investment',
    operation: 'UpdateRecurringFtLinkedInvestmentSchedule',
    as: 'seasoned',
    async open(start) {
      const app = await editSchedule(start, 'recurringInvestmentSchedule0');
      await fireEvent.changeText(screen.getByTestId('currencyInput'), '7550');
      return app;
    },
    button: 'Update',
    shows: '$75.50',
    input: () => scheduleChange(investmentSchedule),
    failure: snackbar(strings.INVESTMENT_FLOW.RECURRING_UPDATE_ERROR),
    repeatsSafely: true,
    success: { route: Navigation.InvestmentSuccess },
    count: editedSchedules,
  },
  {
    name: 'a cancelled recurring investment',
    operation: 'RemoveRecurringFtLinkedInvestmentSchedule',
    ...scheduleCancellation('recurringInvestmentSchedule0'),
    input: () => ({ id: Number(investmentSchedule?.id) }),
  },
  {
    name: 'the first investment',
    operation: 'CreateTransferLinkedInvestment',
    as: 'onboarding',
    async open(start) {
      const app = await renderOnboardingStep(Navigation.OnboardingInvestmentAmount, {
        ...start,
        prepare: ({ investor }) => investor('onboarding').accounts.map((each) => linkBank(each)),
        stored: { [SIGN_UP_FORM_KEY]: { amountCents: 50_025 } },
        standIns: {},
      });
      await press(app, 'Continue');
      return app;
    },
    button: 'Invest',
    shows: /\$500\.25/,
    input: ({ accounts }) => investedDeposit(idsOf(accounts[0]), 50_025),
    failure: GENERAL_SNACKBAR,
    repeatsSafely: true,
    success: { route: Navigation.TransferPushNotificationPrompt },
    movesOnAfterLostAnswer: true,
    count: transfers('in'),
  },
  {
    name: 'a strategy purchase',
    operation: 'SchedulePredefinedInvestmentStrategy',
    as: 'funded',
    async open(start) {
      const params = { availableBalanceCents: 50_000 };
      const app = await renderApp({ ...start, screen: Navigation.ChooseAmount, params });
      await press(app, 'Continue');
      await press(app, 'Select Dynamic');
      for (const box of await screen.findAllByRole('checkbox')) await app.user.press(box);
      return app;
    },
    button: 'Invest',
    shows: strings.INVESTMENT.DYNAMIC_REVIEW,
    // Loans are sold in units of $10.
    input: () => ({ accountSecureId: funded.account, strategy: 'DYNAMIC', amountCents: 50_000 }),
    failure: ERROR_SCREEN,
    success: { route: Navigation.InvestingComplete },
    count: (investor) =>
      investmentsOf(investor).reduce((cents, each) => cents + each.purchaseAmountCents, 0) / 50_000,
  },
  {
    name: 'the upgrade to the Corbel Portfolio',
    operation: 'AcceptCorbelParticipation',
    as: 'autoBeforeCorbel',
    open: (start) => renderApp({ ...start, screen: Navigation.CorbelUpgradeModal }),
    button: 'Upgrade',
    shows: 'Upgrade',
    input: ({ accounts }) => ({
      accountSecureId: accounts.find(({ type }) => type === 'INVESTOR_AUTO')?.id,
    }),
    failure: snackbar(strings.AQ3_SETTINGS.SAVE_FAILURE),
    repeatsSafely: true,
    success: { route: Navigation.Dashboard },
    count: ({ accounts }) =>
      accounts.filter((each) => each.autoInvestorAccountConfig?.strategy !== 'DEFAULT').length,
  },
  {
    name: 'a cancelled investment',
    operation: 'CancelInvestment',
    ...investmentCancellation,
    as: 'funded',
    async open(start) {
      const app = await renderApp({
        ...start,
        screen: Navigation.LroInvestmentHistory,
        prepare({ investor, world, holdProgress }) {
          holdProgress();
          const security = found(world.loans.find(isOnOffer), 'Loan');
          invest(found(investor('funded').accounts[0], 'Account'), { security, cents: 2000 });
        },
      });
      await app.user.press(await screen.findByRole('button', { name: /\$20/, expanded: false }));
      return app;
    },
    async ask() {
      const row = await screen.findByTestId('cancellableInvestment');
      await swipe(within(row).getByRole('button', { name: /\$20/ }), 'Cancel');
    },
    shows: '$20.00',
    showsAfterLostAnswer: 'Amount',
    input: (investor) => ({ id: investmentsOf(investor).at(-1)?.id }),
    count: (investor) => -investmentsOf(investor).length,
  },
  {
    name: 'a cancelled run',
    operation: 'CancelAutoInvestorAccountRun',
    ...investmentCancellation,
    as: 'seasoned',
    open: (start) => renderApp({ ...start, screen: Navigation.AutoInvestorAccountRunHistory }),
    ask: async () => swipe(await screen.findByTestId('cancellableStrip'), 'Cancel'),
    shows: /^\$\d/,
    input: ({ accounts }) => ({ id: accounts[1]?.runs.at(-1)?.id }),
    count: ({ accounts }) => -accounts.flatMap(({ runs }) => runs).length,
  },
];

export const orderNamed = (name: string) =>
  found(
    ORDERS.find((order) => order.name === name),
    'Order',
  );
