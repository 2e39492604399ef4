import { SecuritySubtypeName } from '@/app/vocabulary';

/**
 * Counted less the principal that has come back. `GrowthIndexSidecar` is no part of this total by
 * definition, though the account cards count it.
 */
export const DASHBOARD_SECURITY_SUBTYPES = [
  SecuritySubtypeName.Loan,
  SecuritySubtypeName.Reit,
  SecuritySubtypeName.JuniperIndexCohort,
  SecuritySubtypeName.GeneralizedSecurity,
  SecuritySubtypeName.AqEquity,
  SecuritySubtypeName.CashFlowAdvance,
  SecuritySubtypeName.ConstructionEquity,
  SecuritySubtypeName.GrowthIndex,
  SecuritySubtypeName.HomeEquityInvestment,
  SecuritySubtypeName.LandAdvance,
  SecuritySubtypeName.LongTermRentalEquity,
  SecuritySubtypeName.MonthlyIncomeIndex,
  SecuritySubtypeName.PortfolioResale,
  SecuritySubtypeName.RenovationEquity,
  SecuritySubtypeName.RentalPortfolio,
  SecuritySubtypeName.SecondLienFinancing,
  SecuritySubtypeName.ShortTermRentalEquity,
];

/** Counted at their full amount. */
export const NOTE_SECURITY_SUBTYPES = [SecuritySubtypeName.AqNote, SecuritySubtypeName.AqDebtNote];

type CustomSummary = readonly {
  amountCents?: number | null;
  repaidPrincipalCents?: number | null;
}[];

export function totalPortfolioValueCents(
  [securities]: CustomSummary,
  [notes]: CustomSummary,
  cashCents: number,
) {
  const securitiesCents = (securities?.amountCents ?? 0) - (securities?.repaidPrincipalCents ?? 0);
  return securitiesCents + (notes?.amountCents ?? 0) + cashCents;
}
