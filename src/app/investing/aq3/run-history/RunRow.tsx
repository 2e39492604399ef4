import { View } from 'react-native';
import type { AutoInvestorAccountRun } from '@/app/api/records';
import { SwipeableRow } from '@/app/ui/controls/SwipeableRow';
import { DayRow } from '@/app/ui/day-list/DayRow';
import { formatInstant } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { RunInvestmentLine } from './RunInvestmentLine';

interface RunRowProps {
  run: AutoInvestorAccountRun;
  /** With it, a swipe uncovers the cancel action. */
  onCancel?: () => void;
  isCancelling: boolean;
}

export function RunRow({ run, onCancel, isCancelling }: RunRowProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const amountCents = run.purchaseOrder?.amountCents;
  const cancel = { title: 'Cancel', backgroundColor: colors.error, loading: isCancelling };

  return (
    <DayRow
      testID="accountRun"
      title={formatInstant(run.createdAt, 'MMM dd, yyyy')}
      rightTitle={amountCents ? formatCents(amountCents) : undefined}
      renderControl={
        onCancel &&
        ((row, control) => (
          <SwipeableRow lastItem actions={[{ ...cancel, onPress: onCancel }]} {...control}>
            {row}
            <View testID="cancellableStrip" style={styles.strip} />
          </SwipeableRow>
        ))
      }
    >
      {run.purchaseOrder?.investments?.map((investment, index) => (
        <RunInvestmentLine key={index} investment={investment} />
      ))}
    </DayRow>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  strip: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 10,
    backgroundColor: colors.error,
  },
}));
