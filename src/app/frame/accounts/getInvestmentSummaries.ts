import { SecuritySubtypeName } from '@/app/vocabulary';

interface GroupFigures {
  groupKey?: string | null;
  amountCents?: number | null;
  repaidPrincipalCents?: number | null;
}

interface SummarizedAccount<Open, Repaid> {
  summary?: {
    openInvestmentsSummary?: readonly Open[] | null;
    repaidInvestmentsSummary?: readonly Repaid[] | null;
  } | null;
}

const KILN_GROUPS = {
  ConstructionEquity: SecuritySubtypeName.ConstructionEquity,
  GrowthIndex: SecuritySubtypeName.GrowthIndex,
  GrowthIndexSidecar: SecuritySubtypeName.GrowthIndexSidecar,
  HomeEquityInvestment: SecuritySubtypeName.HomeEquityInvestment,
  LongTermRentalEquity: SecuritySubtypeName.LongTermRentalEquity,
  MonthlyIncomeIndex: SecuritySubtypeName.MonthlyIncomeIndex,
  PortfolioResale: SecuritySubtypeName.PortfolioResale,
  RenovationEquity: SecuritySubtypeName.RenovationEquity,
  RentalPortfolio: SecuritySubtypeName.RentalPortfolio,
  SecondLienFinancing: SecuritySubtypeName.SecondLienFinancing,
  ShortTermRentalEquity: SecuritySubtypeName.ShortTermRentalEquity,
  GeneralizedSecurity: SecuritySubtypeName.GeneralizedSecurity,
};

export const KILN_SUBTYPES = Object.values(KILN_GROUPS);

/** The stem of each summary's name, with the subtype that it stands for. */
const GROUPS = {
  Loan: SecuritySubtypeName.Loan,
  IndexCohort: SecuritySubtypeName.JuniperIndexCohort,
  Reit: SecuritySubtypeName.Reit,
  Note: SecuritySubtypeName.AqNote,
  Cdn: SecuritySubtypeName.AqDebtNote,
  Equity: SecuritySubtypeName.AqEquity,
  CashFlowAdvances: SecuritySubtypeName.CashFlowAdvance,
  LandAdvances: SecuritySubtypeName.LandAdvance,
  ...KILN_GROUPS,
};

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

function findGroup<Group extends GroupFigures>(groups: readonly Group[], key: string) {
  return groups.find((group) => group.groupKey === key) ?? null;
}

function namedSummaries<Prefix extends string, Group extends GroupFigures>(
  prefix: Prefix,
  groups: readonly Group[],
) {
  const entries = Object.entries(GROUPS).map(([stem, key]) => [
    `${prefix}${stem}InvestmentsSummary`,
    findGroup(groups, key),
  ]);
  // `fromEntries` forgets the names of its keys.
  return Object.fromEntries(entries) as Record<
    `${Prefix}${keyof typeof GROUPS}InvestmentsSummary`,
    Group | null
  >;
}

/** An account's investments by kind (`openLoanInvestmentsSummary`…) and its balance by product family. */
export function getInvestmentSummaries<Open extends GroupFigures, Repaid extends GroupFigures>(
  account: SummarizedAccount<Open, Repaid> | null | undefined,
) {
  const open = account?.summary?.openInvestmentsSummary ?? [];
  const repaid = account?.summary?.repaidInvestmentsSummary ?? [];

  const amount = (key: string) => findGroup(open, key)?.amountCents ?? 0;
  const outstanding = (...keys: string[]) =>
    sum(keys.map((key) => amount(key) - (findGroup(open, key)?.repaidPrincipalCents ?? 0)));

  const balances = {
    lroBalanceCents: amount(GROUPS.Loan),
    notesBalanceCents: amount(GROUPS.Note),
    cdnBalanceCents: amount(GROUPS.Cdn),
    indexBalanceCents: outstanding(GROUPS.IndexCohort, GROUPS.Reit),
    equityBalanceCents: outstanding(GROUPS.Equity),
    advancesBalanceCents: outstanding(GROUPS.CashFlowAdvances, GROUPS.LandAdvances),
    kilnBalanceCents: outstanding(...KILN_SUBTYPES),
  };

  return {
    ...namedSummaries('open', open),
    ...namedSummaries('repaid', repaid),
    ...balances,
    totalBalanceCents: sum(Object.values(balances)),
  };
}
