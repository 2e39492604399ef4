import { annualizedReturn, isRepaid, sum } from '../world/figures.ts';
import type { Resolvers } from './types.ts';

export const investmentsResolvers: Resolvers = {
  Investment: {
    cancellable: ({ state }) => state === 'PENDING',
    securityId: ({ security }) => security.id,
    securityName: ({ security }) => security.name,
    repaidAmountCents: ({ repayments }) => sum(repayments, (repayment) => repayment.cents),
    actualRate: (investment) => (isRepaid(investment) ? annualizedReturn([investment]) : null),
  },

  InvestmentRepayment: {
    paidAt: ({ at }) => at,
    returnOfCapitalCents: ({ principalCents }) => principalCents,
    totalAmountPaidCents: ({ cents }) => cents,
  },
};
