import type { PredefinedInvestmentStrategy } from '@/app/api/records';
import { createGradeData } from '@/app/ui/loan-grades/createGradeData';
import { createGradeRecord } from '@/app/ui/loan-grades/createGradeRecord';
import { createLROMetaData } from '@/app/ui/loan-grades/createLROMetaData';
import { Grade, PredefinedInvestmentStrategyName, strings } from '@/app/vocabulary';

type Strategies = readonly PredefinedInvestmentStrategy[] | null | undefined;

const { All, Conservative, Moderate, Dynamic } = PredefinedInvestmentStrategyName;
const { A, B, C, D, E, F, G } = Grade;

const CARDS = [
  { strategy: Conservative, riskText: strings.INVESTMENT.LOW_RISK, grades: [A, B, C] },
  { strategy: Moderate, riskText: strings.INVESTMENT.MODERATE_RISK, grades: [B, C, D, E] },
  { strategy: Dynamic, riskText: strings.INVESTMENT.HIGH_RISK, grades: [C, D, E, F, G] },
];

// The backend names a strategy in lower case, and takes it back in upper case.
function picksOf(strategies: Strategies, strategy: PredefinedInvestmentStrategyName) {
  return strategies?.find(({ name }) => name === strategy.toLowerCase())?.pickedLoans;
}

export function hasNoMatchingLoans(strategies: Strategies) {
  return picksOf(strategies, All)?.length === 0;
}

/** What each card shows, in the order of the strip. Without an answer it has no figures at all. */
export function strategyItems(strategies: Strategies, amountCents: number) {
  const figure = <Value>(value: Value) => (strategies ? value : undefined);

  return CARDS.map(({ strategy, riskText, grades }) => {
    const picks = picksOf(strategies, strategy) ?? [];
    const loans = picks.flatMap(({ loan, investingAmountCents }) =>
      loan?.id ? { ...loan, id: loan.id, investingAmountCents } : [],
    );
    const gradeData = createGradeData(createGradeRecord(loans));

    return {
      strategy,
      riskText,
      loanCount: figure(picks.length),
      gradeCount: grades.map((grade) => ({
        grade,
        count: figure(loans.filter(({ rating }) => rating === grade).length),
      })),
      gradeData,
      metaData: figure(createLROMetaData(gradeData, amountCents)),
    };
  });
}

export type StrategyItem = ReturnType<typeof strategyItems>[number];
