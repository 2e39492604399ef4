import { StyleSheet, View } from 'react-native';
import type { RepaidInvestment } from '@/app/api/records';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { SectionHeader } from '@/app/ui/cards/SectionHeader';
import { formatCalendarDay, formatInstant } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { isHighReturn } from '../balance/isHighReturn';
import type { Month } from './historyRows';
import { CARET_WIDTH, HighReturnMark, RepaymentColumns } from './RepaymentColumns';
import type { MonthLoad } from './useMonthRepayments';

interface MonthRowProps {
  month: Month;
  isOpen: boolean;
  onPress: () => void;
  highReturnThreshold: string | null;
}

/** A month's totals, which open onto the investments repaid in it. */
export function MonthRow({ month, isOpen, onPress, highReturnThreshold }: MonthRowProps) {
  const styles = useStyles();

  return (
    <SectionHeader
      style={!isOpen && styles.rule}
      expanded={isOpen}
      onPress={onPress}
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
    />
  );
}

interface RepaymentRowProps {
  repayment: RepaidInvestment;
  highReturnThreshold: string | null;
}

export function RepaymentRow({ repayment, highReturnThreshold }: RepaymentRowProps) {
  const styles = useStyles();
  const { repaidAt, actualRate, repaidAmountCents } = repayment;

  return (
    <View testID="repaidInvestment" style={styles.line}>
      <RepaymentColumns
        semilight
        date={formatInstant(repaidAt, 'MMM dd, yyyy')}
        rate={formatPercentage(actualRate, 2)}
        amount={repaidAmountCents === null ? '' : formatCents(repaidAmountCents)}
      />
      {isHighReturn(actualRate, highReturnThreshold) && <HighReturnMark />}
    </View>
  );
}

/** Closes an open month, and tells how its load stands. */
export function MonthEnd({ load }: { load: MonthLoad | undefined }) {
  const styles = useStyles();

  return (
    <View style={[styles.end, styles.rule]}>
      {load?.loading && <Spinner size="small" />}
      {load?.failed && (
        <CustomText unmask small semilight textCenter role="alert" isAdaptive={false}>
          Error fetching data
        </CustomText>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  rule: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.bodyText },
  // Takes back the section header's indent: four columns need the whole width.
  control: { marginLeft: -sizes.base * 2 },
  totals: { flex: 1, paddingLeft: CARET_WIDTH - sizes.base, paddingVertical: sizes.base },
  line: { paddingLeft: CARET_WIDTH },
  end: { paddingBottom: sizes.base },
}));
