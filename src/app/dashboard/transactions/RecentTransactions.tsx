import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Card } from '@/app/ui/cards/Card';
import { ChevronIcon } from '@/app/ui/cards/ChevronIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, strings } from '@/app/vocabulary';
import { ColumnTitles } from './ColumnTitles';
import { ListStatus } from './ListStatus';
import { TransactionColumns } from './TransactionColumns';
import { transactionText } from './transactionText';
import { useTransactionHistory } from './useTransactionHistory';

const RECENT_COUNT = 5;

/** The latest few transactions. The whole card leads to the rest. */
export function RecentTransactions({ accountSecureIds }: { accountSecureIds: string[] }) {
  const { colors } = useTheme();
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { transactions, transactionHistoryLoading, failed } = useTransactionHistory({
    accountSecureIds,
    results: RECENT_COUNT,
  });

  return (
    <Block
      mt2
      isTouchableOpacity
      testID="recentTransactions"
      onPress={() => navigation.navigate(Navigation.AccountTransactions)}
    >
      <Card noFlex pb1 style={styles.card}>
        <Block row alignCenter>
          <CustomText unmask light flex>
            {strings.AQ3_DASHBOARD.RECENT_TRANSACTIONS}
          </CustomText>
          <CustomText unmask medium mr1>
            {strings.AQ3_DASHBOARD.VIEW_ALL}
          </CustomText>
          <ChevronIcon color={colors.bodyText} style={styles.chevron} />
        </Block>
        <ColumnTitles ruleColor={colors.cardBackground} />
        {transactions?.map(({ key, transaction }) => (
          <TransactionColumns key={key} {...transactionText(transaction)} style={styles.line} />
        ))}
        <ListStatus
          isAwaited={transactionHistoryLoading && !transactions}
          failed={failed}
          isEmpty={transactions?.length === 0}
        />
      </Card>
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  card: { marginTop: 0 },
  chevron: { width: 7, height: 14 },
  line: { borderTopWidth: 1, borderTopColor: colors.separator },
}));
