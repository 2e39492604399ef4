import { ACCOUNT_BANK_INFO, ACCOUNTS, MARLOW_ACCOUNTS } from '../../src/app/api/accounts.ts';
import { AVAILABLE_LOANS } from '../../src/app/api/loans.ts';
import { ONBOARDING_NEXT_STEPS } from '../../src/app/api/onboarding.ts';
import { AVAILABLE_REIT } from '../../src/app/api/products.ts';
import { REFERRAL_SUMMARY } from '../../src/app/api/referrals.ts';
import { FUNDS_TRANSFER_LIST, FUNDS_TRANSFER_TARGETS } from '../../src/app/api/transfers.ts';
import { createBackend } from '../createBackend.ts';
import { signedInAs } from '../testing/clientOf.ts';
import { sum } from '../world/figures.ts';
import { INVESTOR_KEYS } from './investors.ts';

test.each(INVESTOR_KEYS)('%s can be read without an error', async (key) => {
  const backend = createBackend();
  const { send } = signedInAs(backend, key);
  const { fetchUserByClient } = await send(ACCOUNTS);
  expect(fetchUserByClient?.id).toBe(backend.investor(key).id);
  for (const { id } of fetchUserByClient?.myAccounts ?? []) {
    await send(ACCOUNT_BANK_INFO, { id });
    await send(AVAILABLE_REIT, { accountSecureId: id });
  }
  await send(MARLOW_ACCOUNTS);
  await send(ONBOARDING_NEXT_STEPS);
  await send(REFERRAL_SUMMARY);
  await send(FUNDS_TRANSFER_LIST);
  await send(FUNDS_TRANSFER_TARGETS);
});

test("the long-standing investor's figures agree with each other", async () => {
  const { fetchUserByClient } = await signedInAs(createBackend(), 'seasoned').send(ACCOUNTS);
  const accounts = fetchUserByClient?.myAccounts ?? [];
  expect(accounts).toHaveLength(3);

  for (const { balance, summary, startPageAccountSummary: start } of accounts) {
    const open = summary?.openInvestmentsSummary ?? [];
    const everything = [...open, ...(summary?.repaidInvestmentsSummary ?? [])];
    const atWork = Number(start?.moneyAtWorkAmountCents);
    const earned = Number(start?.lifetimeInterestEarnedAmountCents);

    expect(atWork).toBeGreaterThan(0);
    expect(Number(balance?.balanceCents) + atWork).toBe(
      Number(start?.netContributionAmountCents) + earned,
    );
    expect(
      sum(open, (group) => Number(group.amountCents) - Number(group.repaidPrincipalCents)),
    ).toBe(atWork);
    expect(sum(everything, (group) => Number(group.repaidInterestCents))).toBe(earned);
    expect(start?.annualizedReturnOnClosedInvestments).toBeGreaterThan(6);
    expect(start?.annualizedReturnOnClosedInvestments).toBeLessThan(20);
  }
});

test('loans of every grade are on offer', async () => {
  const { securityOfferings } = await signedInAs(createBackend(), 'newcomer').send(AVAILABLE_LOANS);
  const grades = securityOfferings?.map((loan) => ('rating' in loan ? loan.rating : null));
  expect([...new Set(grades)].sort().join('')).toBe('ABCDEFG');
});

test("an investor's ids do not depend on who was seeded before", () => {
  const crowded = createBackend();
  crowded.investor('seasoned');
  expect(crowded.investor('funded').accounts[0]?.id).toBe(
    createBackend().investor('funded').accounts[0]?.id,
  );
});
