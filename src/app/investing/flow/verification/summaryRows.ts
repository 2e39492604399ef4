import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { RecurringTransferScheduleInterval, strings } from '@/app/vocabulary';
import type { SummaryRow } from '../VerificationLayout';
import { recurringInterval } from './investmentOrder';

const copy = strings.INVESTMENT_FLOW;

export function summaryRows(draft: ProductInvestment): SummaryRow[] {
  const sourceName = draft.fromTarget?.fromBankAccount?.descriptiveName;
  const holderName = draft.toTarget?.toBankAccount?.descriptiveName ?? sourceName;
  const rows = [
    { label: copy.INVEST_IN, value: draft.product?.descriptiveName },
    { label: copy.PAY_WITH, value: sourceName },
    { label: copy.TO_ACCOUNT_LABEL, value: holderName },
  ];

  const interval = recurringInterval(draft);
  if (!interval) return rows;
  rows.push({ label: copy.FREQUENCY, value: draft.interval?.label });

  const startDay = formatCalendarDay(draft.startOnDate, 'MMMM dd, yyyy');
  if (startDay && interval !== RecurringTransferScheduleInterval.FirstAndFifteenth) {
    rows.push({ label: copy.STARTING_ON, value: startDay });
  }
  return rows;
}
