import { screen, waitFor } from '@testing-library/react-native';
import { FUNDS_TRANSFER_TARGETS } from '@/app/api/transfers';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { STORED_PRODUCT_INVESTMENT_KEY } from '@/app/frame/storage/storageKeys';
import { intervalDropdownOptions } from '@/app/money-movement/interval-picker/intervalDropdownOptions';
import { keyValueStore } from '@/platform/key-value-store';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';
import { createBackend, type Backend } from '../../../../local-backend/createBackend.ts';
import { signedInAs } from '../../../../local-backend/testing/clientOf.ts';
import { dayOf, daysAhead } from '../../../../local-backend/world/calendar.ts';

const DEPOSIT = 'CreateTransferLinkedInvestment';
const SCHEDULE = 'CreateRecurringFtLinkedInvestmentSchedule';
const PURCHASE = 'PurchaseInvestments';

/** Every backend seeds the same ids, so a draft made against one holds for the next. */
async function draftFor(payer: 'bank' | 'account', frequency?: string): Promise<ProductInvestment> {
  const answer = await signedInAs(createBackend(), 'funded').send(FUNDS_TRANSFER_TARGETS);
  const target = answer.fundsTransferTargets?.find((each) => each.external === (payer === 'bank'));
  const __typename = payer === 'bank' ? 'DwollaBankAccount' : 'AlderquayInvestorAccount';
  const toTarget = payer === 'bank' ? target?.toTargets?.[0] : undefined;
  // The app's client asks for the kinds of record, and this one does not.
  Object.assign(target?.fromBankAccount ?? {}, { __typename });
  Object.assign(toTarget?.toBankAccount ?? {}, { __typename: 'AlderquayInvestorAccount' });

  return {
    product: { id: '17', descriptiveName: 'Corbel Portfolio', type: 'Reit' },
    amountCents: 12_345,
    fromTarget: target,
    toTarget,
    interval: intervalDropdownOptions.find(({ value }) => value === frequency),
    startOnDate: dayOf(daysAhead(3)),
  };
}

async function open(name: string, draft: object, prepare?: (backend: Backend) => void) {
  const { backend, user } = await renderApp({
    as: 'funded',
    screen: name,
    stored: { [STORED_PRODUCT_INVESTMENT_KEY]: draft },
    prepare,
  });
  const press = async (label: string | RegExp) =>
    user.press(await screen.findByRole('button', { name: label, busy: false }));
  return { backend, user, press };
}

const storedDraft = async () =>
  JSON.parse((await keyValueStore.get(STORED_PRODUCT_INVESTMENT_KEY)) ?? 'null');

test.each([
  [DEPOSIT, 'bank', undefined, ['INVESTMENT_INITIATED_EXISTING_USER']],
  [PURCHASE, 'account', 'WEEKLY', ['INVESTMENT_INITIATED_EXISTING_USER']],
  [
    SCHEDULE,
    'bank',
    'FIRST_AND_FIFTEENTH',
    ['RECURRING_INVESTMENT_SCHEDULED', 'RECURRING_FIRST_AND_FIFTEENTH_INVESTMENT_SCHEDULED'],
  ],
] as const)(
  '%s fails without a payload, and its retry cannot be left or repeated',
  async (operation, payer, frequency, events) => {
    const { backend, user, press } = await open(
      'InvestmentVerification',
      await draftFor(payer, frequency),
    );
    backend.fail(operation, 'nullPayload', { times: 1 });

    await press('Invest');
    await press('Try Again');
    await expectRoute('InvestmentVerification');
    expect(screen.queryByText('Frequency:') !== null).toBe(operation === SCHEDULE);
    expect(screen.queryByText('Starting on:')).toBeNull();

    const answer = backend.hold(operation);
    await press('Invest');
    await user.press(screen.getByRole('button', { name: 'Invest' }));
    await pressBackKey();
    await expectRoute('InvestmentVerification');
    answer();

    await expectRoute('InvestmentSuccess');
    expect(backend.requestsTo(operation)).toHaveLength(2);
    await waitFor(() => expect(backend.investor('funded').affiliateEvents).toEqual(events));
  },
);

test.each(['amountCents', 'product', 'fromTarget'])(
  'nothing is ordered without its %s',
  async (field) => {
    await open('InvestmentVerification', { ...(await draftFor('bank')), [field]: undefined });

    expect(await screen.findByRole('button', { name: 'Invest' })).toBeDisabled();
  },
);

test('a stored source that is no longer listed gives way to the bank', async () => {
  const gone = { external: true, fromBankAccount: { id: 'gone', descriptiveName: 'Old Bank' } };
  const { fromTarget, toTarget, product } = await draftFor('bank');
  const { press } = await open('InvestmentConfiguration', {
    product,
    amountCents: 500,
    fromTarget: gone,
  });

  await press('Continue');

  await expectRoute('InvestmentVerification');
  expect(await storedDraft()).toMatchObject({
    product,
    fromTarget,
    toTarget,
    interval: { value: 'ONE_TIME' },
  });
});

test('without a source to pay with, the configuration goes no further', async () => {
  const { press } = await open('InvestmentConfiguration', await draftFor('bank'), (backend) =>
    backend.fail('FundsTransferTargets', { status: 500 }),
  );

  await press('Continue');

  await screen.findByText('Please select a bank account from which to invest.');
  await expectRoute('InvestmentConfiguration');
});

test('without an offering the flow says so, and goes no further', async () => {
  const { press } = await open('InvestmentFlow', {}, ({ world }) => {
    world.corbel.closesAt = new Date(0);
  });

  await screen.findByText(/^Uh Oh!/);
  await press('Continue');

  expect(await storedDraft()).toEqual({});
  await expectRoute('InvestmentProductChoice');
});
