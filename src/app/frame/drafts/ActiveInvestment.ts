import type { StrategyLoan } from '@/app/api/records';
import type { GradeGroup } from '@/app/ui/loan-grades/gradeTypes';
import type { PredefinedInvestmentStrategyName } from '@/app/vocabulary';

/** The purchase that the loan wizard is putting together. */
export interface ActiveInvestment {
  investingAmountCents?: number;
  strategy?: PredefinedInvestmentStrategyName;
  /** The strategy's loans, in grade order. */
  gradeData?: GradeGroup<StrategyLoan & { id: string }>[];
}
