/*
 * Renders one month of repayments as a row of totals that expands into the single investments. The
 * totals come with the month itself, while the investments are requested when the row is pressed,
 * so closed months cost no request from here. Both levels use the same column component, which
 * keeps dates, rates and amounts lined up, and both are checked against the same threshold for the
 * high return mark.
 */
import { StyleSheet, View } from 'react-native';
import type { InvestorSummaryRollup } from '@/app/api/records';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { SectionHeader } from '@/app/ui/cards/SectionHeader';
import { formatCalendarDay, formatInstant } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { isHighReturn } from '../balance/isHighReturn';
import { CARET_WIDTH, HighReturnMark, RepaymentColumns } from './RepaymentColumns';
import { useMonthRepayments } from './useMonthRepayments';

interface MonthRowProps {
  accountId: string;
  /**
   * The group key is the date that stands for the month: it is printed as the row's heading and
   * also selects which repayments to load.
   */
  month: InvestorSummaryRollup & { groupKey: string | null };
  highReturnThreshold: string | null;
}

/** A month's totals, which open onto the investments repaid in it. */
export function MonthRow({ accountId, month, highReturnThreshold }: MonthRowProps) {
  const styles = useStyles();
  // `repayments` can be missing until a load has succeeded, and the list then draws nothing.
  const { repayments, loading, failed, load } = useMonthRepayments(accountId, month.groupKey);

  // The month's amount is principal plus interest, each counted as 0 when null: 1,000 and 50 cents
  // give $10.50. A single investment with a null amount is left blank instead, so it does not read
  // as $0.00. The high return mark is placed beside the touchable, not inside it. Loading, failure
  // and the lines are drawn independently of each other.
  return (
    <SectionHeader
      style={styles.month}
      onPress={load}
      customContent={
        <View style={styles.totals}>
          <RepaymentColumns
            bold
            date={formatCalendarDay(month.groupKey, 'MMM yyyy')}
            loans={String(month.investmentCount ?? 0)}
            rate={formatPercentage(month.actualRateOfReturn)}
            amount={formatCents(
              (month.repaidPrincipalCents ?? 0) + (month.repaidInterestCents ?? 0),
            )}
          />
        </View>
      }
      renderControl={(row, control) => (
        <View>
          <Touchable {...control} testID="repaymentMonth" style={styles.control}>
            {row}
          </Touchable>
          {isHighReturn(month.actualRateOfReturn, highReturnThreshold) && <HighReturnMark />}
        </View>
      )}
    >
      <View style={styles.lines}>
        {loading && <Spinner size="small" />}
        {failed && (
          <CustomText unmask small semilight textCenter role="alert" isAdaptive={false}>
            Error fetching data
          </CustomText>
        )}
        {repayments?.map(({ repaidAt, actualRate, repaidAmountCents }, place) => (
          <View key={place} testID="repaidInvestment" style={styles.line}>
            <RepaymentColumns
              semilight
              date={formatInstant(repaidAt, 'MMM dd, yyyy')}
              rate={formatPercentage(actualRate, 2)}
              amount={repaidAmountCents === null ? '' : formatCents(repaidAmountCents)}
            />
            {isHighReturn(actualRate, highReturnThreshold) && <HighReturnMark />}
          </View>
        ))}
      </View>
    </SectionHeader>
  );
}

/**
 * The totals and the lines are both indented by the caret's width, the totals by one base unit
 * less, so a change to `CARET_WIDTH` moves the two together.
 */
const useStyles = makeStyles(({ colors, sizes }) => ({
  month: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.bodyText },
  // Takes back the section header's indent: four columns need the whole width.
  control: { marginLeft: -sizes.base * 2 },
  totals: { flex: 1, paddingLeft: CARET_WIDTH - sizes.base, paddingVertical: sizes.base },
  lines: { paddingBottom: sizes.base },
  line: { paddingLeft: CARET_WIDTH },
}));
