import type { InvestorSummaryRollup, RepaidInvestment } from '@/app/api/records';
import type { MonthLoad } from './useMonthRepayments';

export type Month = InvestorSummaryRollup & { groupKey: string | null };

export type HistoryRow = { key: string } & (
  | { kind: 'month'; month: Month; isOpen: boolean }
  | { kind: 'repayment'; repayment: RepaidInvestment }
  | { kind: 'monthEnd'; load: MonthLoad | undefined }
);

/** The table as one flat list, because a month can hold too many lines to draw at once. */
export function historyRows(
  months: Month[],
  openKeys: string[],
  loads: Partial<Record<string, MonthLoad>>,
) {
  return months.flatMap((month, place): HistoryRow[] => {
    const key = month.groupKey ?? `month ${place}`;
    if (!openKeys.includes(key)) return [{ kind: 'month', key, month, isOpen: false }];

    const load = loads[key];
    return [
      { kind: 'month', key, month, isOpen: true },
      ...(load?.repayments ?? []).map((repayment, line): HistoryRow => ({
        kind: 'repayment',
        key: `${key} ${line}`,
        repayment,
      })),
      { kind: 'monthEnd', key: `${key} end`, load },
    ];
  });
}
