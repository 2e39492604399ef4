/*
 * Turns the loan into financial rows for FactList, which skips the absent ones.
 */
import type { SectionProps } from '../Loan';
import { FactList } from '../panel/FactList';
import { financialFacts } from './financialFacts';

export function FinancialOverview({ loan, onPressInfo }: SectionProps) {
  return <FactList facts={financialFacts(loan)} onPressInfo={onPressInfo} />;
}
