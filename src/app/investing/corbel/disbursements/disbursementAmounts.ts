import type { DailyCorbelDisbursementGroup } from '@/app/api/records';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';

type DayTotals = Pick<DailyCorbelDisbursementGroup, 'totalReturnAmount' | 'totalFeesAmount'>;

/** A day's totals, which arrive in dollars and may hold fractions of a cent, as texts. */
export function disbursementAmounts({ totalReturnAmount, totalFeesAmount }: DayTotals) {
  const net = totalReturnAmount ?? 0;
  const fee = totalFeesAmount ?? 0;
  // The formatter cuts, so the sum's rounding error would cost a cent: 0.7 + 0.1 is 0.7999….
  const gross = Number((net + fee).toFixed(8));

  return {
    gross: currencyFormatter.format(gross),
    fee: `(${fee !== 0 && fee < 0.01 ? '<$0.01' : currencyFormatter.format(fee)})`,
    net: currencyFormatter.format(net),
  };
}
