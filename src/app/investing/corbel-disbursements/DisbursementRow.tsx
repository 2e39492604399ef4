import type { DailyCorbelDisbursementGroup } from '@/app/api/records';
import { SectionHeader } from '@/app/ui/cards/SectionHeader';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';
import { disbursementAmounts } from './disbursementAmounts';

const copy = strings.DISBURSEMENTS_HISTORY;

export function DisbursementRow({ day }: { day: DailyCorbelDisbursementGroup }) {
  const styles = useStyles();
  const { gross, fee, net } = disbursementAmounts(day);

  return (
    <SectionHeader
      fullWidth
      title={formatCalendarDay(day.disbursementDate, 'MMM dd, yyyy') ?? '-'}
      rightTitle={day.totalReturnAmount ? net : undefined}
      textStyle={styles.title}
      style={styles.row}
    >
      <Block pl5 pr2 pb1>
        <AmountLine label={copy.GROSS_DISBURSEMENT} amount={gross} />
        <AmountLine label={copy.MANAGEMENT_FEE} amount={fee} />
        <AmountLine label={copy.NET_DISBURSEMENT} amount={net} />
      </Block>
    </SectionHeader>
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

const useStyles = makeStyles(({ colors }) => ({
  row: { borderBottomWidth: 1, borderBottomColor: colors.bodyText },
  title: { color: colors.bodyText },
}));
