/*
 * Checks the seeded investors through the same queries that the app sends. One test reads every
 * seed, and the others look at the money figures, the loans on offer and the stability of ids.
 * Each test makes its own backend, so the cases do not affect each other.
 */
import {
  AccountsDocument,
  AvailableLoansDocument,
  AvailableReitDocument,
  BankAccountInfoDocument,
  FundsTransferListDocument,
  FundsTransferTargetsDocument,
  MarlowAccountsDocument,
  OnboardingNextStepsDocument,
  ReferralSummaryForCurrentUserDocument,
} from '../../src/app/api/generated/operations.ts';
import { createBackend } from '../createBackend.ts';
import { signedInAs } from '../testing/clientOf.ts';
import { sum } from '../world/figures.ts';
import { INVESTOR_KEYS } from './investors.ts';

test.each(INVESTOR_KEYS)('%s can be read without an error', async (key) => {
  const backend = createBackend();
  const { send } = signedInAs(backend, key);
  const { fetchUserByClient } = await send(AccountsDocument);
  expect(fetchUserByClient?.id).toBe(backend.investor(key).id);
  for (const { id } of fetchUserByClient?.myAccounts ?? []) {
    await send(BankAccountInfoDocument, { id });
    await send(AvailableReitDocument, { accountSecureId: id });
  }
  await send(MarlowAccountsDocument);
  await send(OnboardingNextStepsDocument);
  await send(ReferralSummaryForCurrentUserDocument);
  await send(FundsTransferListDocument);
  await send(FundsTransferTargetsDocument);
});

test("the long-standing investor's figures agree with each other", async () => {
  const { fetchUserByClient } = await signedInAs(createBackend(), 'seasoned').send(
    AccountsDocument,
  );
  const accounts = fetchUserByClient?.myAccounts ?? [];
  // Guards the loop below, which would pass without checking anything if the list were empty.
  expect(accounts).toHaveLength(3);

  for (const { balance, summary, startPageAccountSummary: start } of accounts) {
    const open = summary?.openInvestmentsSummary ?? [];
    // Interest can have been paid on investments that are still open, so lifetime earnings need
    // both groups. Money at work is compared with the open ones alone.
    const everything = [...open, ...(summary?.repaidInvestmentsSummary ?? [])];
    const atWork = Number(start?.moneyAtWorkAmountCents);
    const earned = Number(start?.lifetimeInterestEarnedAmountCents);

    expect(atWork).toBeGreaterThan(0);
    // Cash plus money at work must equal net contributions plus interest. If 100,000 cents were
    // paid in, 60,000 of them invested and 5,000 earned, cash would be 45,000, and both sides
    // would come to 105,000.
    expect(Number(balance?.balanceCents) + atWork).toBe(
      Number(start?.netContributionAmountCents) + earned,
    );
    // Principal that was paid back is cash again, so it is taken off the amount invested.
    expect(
      sum(open, (group) => Number(group.amountCents) - Number(group.repaidPrincipalCents)),
    ).toBe(atWork);
    expect(sum(everything, (group) => Number(group.repaidInterestCents))).toBe(earned);
    expect(start?.annualizedReturnOnClosedInvestments).toBeGreaterThan(6);
    expect(start?.annualizedReturnOnClosedInvestments).toBeLessThan(20);
  }
});

test('loans of every grade are on offer', async () => {
  const { securityOfferings } = await signedInAs(createBackend(), 'newcomer').send(
    AvailableLoansDocument,
  );
  const grades = securityOfferings?.map((loan) => ('rating' in loan ? loan.rating : null));
  // The set drops repeated grades, so the test asks for at least one loan of each grade from A to
  // G, however many there are.
  expect([...new Set(grades)].sort().join('')).toBe('ABCDEFG');
});

test("an investor's ids do not depend on who was seeded before", () => {
  const crowded = createBackend();
  // Seeds another investor first. Ids drawn from one counter shared by all investors would then
  // differ from those of the fresh backend below.
  crowded.investor('seasoned');
  expect(crowded.investor('funded').accounts[0]?.id).toBe(
    createBackend().investor('funded').accounts[0]?.id,
  );
});
