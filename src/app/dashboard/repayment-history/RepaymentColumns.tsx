import { View } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { QuestionButton } from '@/app/ui/text/QuestionButton';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';

const SHARES = { date: 1, loans: 0.6, rate: 0.9, amount: 1 };
const MARK_WIDTH = 22;
/** The room that a month's caret takes, left of the columns. */
export const CARET_WIDTH = 16;

interface RepaymentColumnsProps extends Pick<CustomTextProps, 'bold' | 'semilight'> {
  date: string | undefined;
  /** Without it, the date has this column too. */
  loans?: string;
  rate: string;
  amount: string;
}

export function RepaymentColumns({ date, loans, rate, amount, ...look }: RepaymentColumnsProps) {
  const styles = useStyles();
  const cell = { ...look, isAdaptive: false, style: styles.text };

  return (
    <Block row alignCenter style={styles.row}>
      <CustomText {...cell} containerStyle={loans === undefined ? styles.wideDate : styles.date}>
        {date}
      </CustomText>
      {loans !== undefined && (
        <CustomText {...cell} right containerStyle={styles.loans}>
          {loans}
        </CustomText>
      )}
      <CustomText {...cell} right containerStyle={styles.rate} style={[cell.style, styles.byMark]}>
        {rate}
      </CustomText>
      <CustomText {...cell} right containerStyle={styles.amount}>
        {amount}
      </CustomText>
    </Block>
  );
}

/** Lies over a row, next to its rate: a month's row is a button, and cannot hold another. */
export function HighReturnMark() {
  const { colors } = useTheme();
  const styles = useStyles();
  const { openModal } = useOverlay();

  return (
    <View style={styles.overlay}>
      <View style={styles.upToRate}>
        <QuestionButton
          color={colors.bodyTextSemiLight}
          onPress={() => openModal({ message: strings.ACCOUNT_RUNS.HIGH_INTEREST_MODAL_MESSAGE })}
        />
      </View>
    </View>
  );
}

const SHARE_UP_TO_RATE = SHARES.date + SHARES.loans + SHARES.rate;

const useStyles = makeStyles(() => ({
  row: { flexGrow: 1, flexShrink: 1 },
  text: { fontSize: 13 },
  date: { flex: SHARES.date },
  wideDate: { flex: SHARES.date + SHARES.loans },
  loans: { flex: SHARES.loans },
  rate: { flex: SHARES.rate },
  byMark: { marginRight: MARK_WIDTH },
  amount: { flex: SHARES.amount },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: CARET_WIDTH,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  upToRate: {
    width: `${(SHARE_UP_TO_RATE / (SHARE_UP_TO_RATE + SHARES.amount)) * 100}%`,
    alignItems: 'flex-end',
    paddingBottom: 4,
    pointerEvents: 'box-none',
  },
}));
