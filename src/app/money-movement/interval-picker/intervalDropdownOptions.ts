import type { IntervalOption } from '@/app/frame/drafts/ProductInvestment';
import {
  RecurringTransferScheduleInterval,
  SingleTransferScheduleInterval,
} from '@/app/vocabulary';

const { Weekly, Biweekly, Monthly, FirstAndFifteenth } = RecurringTransferScheduleInterval;

export const intervalDropdownOptions: readonly [IntervalOption, ...IntervalOption[]] = [
  {
    value: SingleTransferScheduleInterval.OneTime,
    label: 'One Time',
    testID: 'OneTimeDropdownOption',
  },
  { value: Weekly, label: 'Weekly', testID: 'weeklyDropdownOption' },
  { value: Biweekly, label: 'Bi-Weekly', testID: 'biweeklyDropdownOption' },
  { value: Monthly, label: 'Monthly', testID: 'monthlyDropdownOption' },
  { value: FirstAndFifteenth, label: '1st & 15th', testID: 'firstAndFifteenthDropdownOption' },
];
