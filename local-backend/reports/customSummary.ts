/*
 * Rolls up the open or the repaid investments of some accounts, into a single total or into one
 * row per security subtype.
 */
import type { CustomSummaryInput } from '../generated/schema.ts';
import { groupBy, investmentsOf, isOpen, isRepaid, rollUp } from '../world/figures.ts';
import type { Account } from '../world/types.ts';

export function customSummary(
  accounts: Account[],
  { grouping, scope, securitySubtypes }: CustomSummaryInput,
) {
  // Any scope other than REPAID selects the open investments.
  const investments = investmentsOf(accounts, securitySubtypes).filter(
    scope === 'REPAID' ? isRepaid : isOpen,
  );
  if (!grouping) return [rollUp(investments)];
  return groupBy(investments, ({ security }) => security.subtype).map(([subtype, group]) =>
    rollUp(group, subtype),
  );
}
