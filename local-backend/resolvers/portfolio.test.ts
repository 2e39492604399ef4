/*
 * Checks the portfolio queries from the client's side against figures computed directly from the
 * backend's data. One test covers the last point of each time series, the other the paging of a
 * long transaction history.
 */
import {
  GetTransactionHistoryDocument,
  MultiAccountInvestorActivitySummaryDocument,
} from '../../src/app/api/generated/operations.ts';
import { createBackend } from '../createBackend.ts';
import { signedInAs } from '../testing/clientOf.ts';
import { dayOf } from '../world/calendar.ts';
import { cashCents, investmentsOf, moneyAtWorkCents, sum } from '../world/figures.ts';

test("every range ends today, on the accounts' present figures", async () => {
  const backend = createBackend();
  const { accounts } = backend.investor('seasoned');
  const { multiAccountInvestorActivitySummary: summary } = await signedInAs(
    backend,
    'seasoned',
  ).send(MultiAccountInvestorActivitySummaryDocument, {
    allTimeLookbackDays: 1465,
    allTimeGranularity: 'MONTH',
    input: {},
  });

  const date = dayOf(new Date());
  // The expected amounts come from the same world that served the request, so they follow the seed
  // data if it changes.
  const atWork = { date, amountCents: moneyAtWorkCents(investmentsOf(accounts)) };
  const cash = { date, amountCents: sum(accounts, (account) => cashCents(account)) };
  // Each range has two series in the answer, such as oneYear and oneYearCashBalance, and both must
  // end on today's figure.
  for (const range of ['oneMonth', 'sixMonth', 'oneYear', 'allTime'] as const) {
    expect(summary?.[range]?.at(-1)).toMatchObject(atWork);
    expect(summary?.[`${range}CashBalance`]?.at(-1)).toMatchObject(cash);
  }
});

test('the pages of 5,000 transactions hold each once, and add up to the balance', async () => {
  const backend = createBackend();
  const { send } = signedInAs(backend, 'manyTransactions');
  const first = (await send(GetTransactionHistoryDocument, { results: 3000 })).transactionHistory;
  // The last cursor of the first page is where the second starts; with 5,000 entries, 3,000 come
  // first and 2,000 remain.
  const after = first?.edges?.at(-1)?.cursor;
  const rest = (await send(GetTransactionHistoryDocument, { results: 3000, after }))
    .transactionHistory;

  const all = [...(first?.transactions ?? []), ...(rest?.transactions ?? [])];
  // An entry repeated across the pages, or one skipped between them, would leave fewer than 5,000
  // distinct ids.
  expect(new Set(all.map((each) => each?.id)).size).toBe(5000);
  expect(sum(all, (transaction) => Number(transaction?.transactionAmountCents))).toBe(
    sum(backend.investor('manyTransactions').accounts, (account) => cashCents(account)),
  );
});
