import { screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { subMinutes } from 'date-fns/subMinutes';
import {
  STORED_FUNDS_TRANSFER_KEY,
  STORED_PRODUCT_INVESTMENT_KEY,
} from '@/app/frame/storage/storageKeys';
import { investmentDraft } from '@/testing/investmentDraft';
import { renderApp } from '@/testing/renderApp';
import { findButton } from '@/testing/screenQueries';
import { createBackend } from '../../../../local-backend/createBackend.ts';

const MIDNIGHT = addDays(new Date().setHours(0, 0, 0, 0), 1);
const TODAY = format(addDays(MIDNIGHT, -1), 'yyyy-MM-dd');
const NEW_DAY = addDays(MIDNIGHT, 1);

// Every backend seeds the same ids.
const { accounts, schedules } = createBackend().investor('seasoned');

function confirmTransfer(record: object) {
  const weekly = { amountCents: 7550, interval: 'WEEKLY', scheduleStartOn: TODAY };
  const stored = { [STORED_FUNDS_TRANSFER_KEY]: { ...weekly, ...record } };
  return renderApp({ as: 'seasoned', screen: 'TransferConfirmation', stored });
}

async function verifyInvestment() {
  const draft = { ...(await investmentDraft('bank', 'WEEKLY')), startOnDate: TODAY };
  const stored = { [STORED_PRODUCT_INVESTMENT_KEY]: draft };
  return renderApp({ as: 'funded', screen: 'InvestmentVerification', stored });
}

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: true, now: subMinutes(MIDNIGHT, 5) });
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  {
    operation: 'CreateRecurringTransferSchedule',
    open: () =>
      confirmTransfer({
        transferActivityType: 'ScheduleRecurringTransfer',
        toAccountId: accounts[0]?.id,
      }),
    button: 'Move Money',
    pattern: 'M/d/yy',
  },
  {
    operation: 'UpdateRecurringTransferSchedule',
    open: () => confirmTransfer({ transferActivityType: 'editRecurring', id: schedules[0]?.id }),
    button: 'Move Money',
    pattern: 'M/d/yy',
  },
  {
    operation: 'CreateRecurringFtLinkedInvestmentSchedule',
    open: verifyInvestment,
    button: 'Invest',
    pattern: 'MMMM dd, yyyy',
  },
])(
  '$operation left open past its start day shows a new day before it sends one',
  async ({ operation, open, button, pattern }) => {
    const { backend, user } = await open();
    await screen.findByText(format(addDays(MIDNIGHT, -1), pattern));
    backend.fail(operation, 'dropped', { times: 1 });
    await user.press(await findButton(button));
    await screen.findByText('Please Check First');
    jest.setSystemTime(MIDNIGHT);

    await user.press(await findButton(button));
    await screen.findByText('Check the start date');
    expect(screen.getByText(format(NEW_DAY, pattern))).toBeOnTheScreen();
    expect(backend.requestsTo(operation)).toHaveLength(1);

    await user.press(await findButton(button));
    await waitFor(() => expect(backend.requestsTo(operation)).toHaveLength(2));
    expect(screen.queryByText('Check the start date')).toBeNull();
    expect(JSON.stringify(backend.requestsTo(operation))).toContain(format(NEW_DAY, 'yyyy-MM-dd'));
  },
);
