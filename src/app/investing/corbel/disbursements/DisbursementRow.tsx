import type { DailyCorbelDisbursementGroup } from '@/app/api/records';
import { DayRow } from '@/app/ui/day-list/DayRow';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { disbursementAmounts } from './disbursementAmounts';

const copy = strings.DISBURSEMENTS_HISTORY;

export function DisbursementRow({ day }: { day: DailyCorbelDisbursementGroup }) {
  const { gross, fee, net } = disbursementAmounts(day);

  return (
    <DayRow
      fullWidth
      title={formatCalendarDay(day.disbursementDate, 'MMM dd, yyyy') ?? '-'}
      rightTitle={day.totalReturnAmount ? net : undefined}
    >
      <Block pl5 pr2 pb1>
        <AmountLine label={copy.GROSS_DISBURSEMENT} amount={gross} />
        <AmountLine label={copy.MANAGEMENT_FEE} amount={fee} />
        <AmountLine label={copy.NET_DISBURSEMENT} amount={net} />
      </Block>
    </DayRow>
  );
}

function AmountLine({ label, amount }: { label: string; amount: string }) {
  return (
    <Block row justifyBetween>
      <CustomText unmask shrink numberOfLines={1}>
        {label}
      </CustomText>
      <CustomText ml1>{amount}</CustomText>
    </Block>
  );
}
