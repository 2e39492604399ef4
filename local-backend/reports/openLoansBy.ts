import { investmentsOf, isOpen, moneyAtWorkCents, sum } from '../world/figures.ts';
import type { Account, Investment, Loan } from '../world/types.ts';

// Every security of the subtype LOAN is a loan.
const loanOf = ({ security }: Investment) => security as Loan;

/** An account's open loans in groups, each with its share of the money at work. */
export function openLoansBy(account: Account, groupOf: (loan: Loan) => string | null | undefined) {
  const open = investmentsOf([account], ['LOAN']).filter(isOpen);

  return [...new Set(open.map(loanOf).map(groupOf))].map((group) => {
    const held = open.filter((investment) => groupOf(loanOf(investment)) === group);
    const loans = [...new Set(held.map(loanOf))];
    const amountCents = moneyAtWorkCents(held);
    return {
      group,
      amountCents,
      securityCount: loans.length,
      expectedRateOfReturn: sum(loans, ({ rate }) => rate) / loans.length,
      portfolioPercentage: (100 * amountCents) / moneyAtWorkCents(open),
    };
  });
}
