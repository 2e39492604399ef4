import { FlatList } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { PullToRefresh } from '@/app/ui/layout/PullToRefresh';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, strings } from '@/app/vocabulary';
import { AccountDropdown } from '../account-picker/AccountDropdown';
import { ColumnTitles } from './ColumnTitles';
import { ListStatus } from './ListStatus';
import { Transaction } from './Transaction';
import { useScrollStart } from './useScrollStart';
import { useTransactionHistory } from './useTransactionHistory';

const PAGE_SIZE = 50;
const PICKER_MIN_WIDTH = 150;

export function AccountTransactions() {
  const { colors } = useTheme();
  const styles = useStyles();
  const { selectedAccountIds } = useAccounts();
  const {
    transactions,
    transactionHistoryLoading,
    nextTransactionsHistoryLoading,
    failed,
    refetchTransactionHistory,
    fetchNextTransactions,
  } = useTransactionHistory({ accountSecureIds: selectedAccountIds, results: PAGE_SIZE });
  // The list reaches its end anew whenever its footer changes, so a failed page waits for the user.
  const retryOnScroll = useScrollStart(() => failed && fetchNextTransactions());

  return (
    <ScreenLayout
      noScroll
      fullBleed
      testID="AccountTransactions"
      headerLeftComponent={<BackButton />}
    >
      <Block container>
        <SoftPushPrompt
          mb2
          reportsAcceptance
          screen={Navigation.AccountTransactions}
          activity={strings.PUSH_NOTIFICATION_TEST.TRANSACTION}
        />
        <Block row alignCenter justifyBetween mb1 style={styles.titleRow}>
          <CustomText unmask bold xlarge role="heading">
            {strings.AQ3_DASHBOARD.TRANSACTIONS_HEADER}
          </CustomText>
          <AccountDropdown minWidth={PICKER_MIN_WIDTH} />
        </Block>
        <ColumnTitles ruleColor={colors.separator} />
      </Block>
      <FlatList
        // Another choice of accounts is another list, which starts at its top.
        key={selectedAccountIds.join()}
        role="list"
        // It holds no control, so a keyboard could not scroll it otherwise.
        tabIndex={0}
        testID="transactionList"
        data={transactions ?? []}
        renderItem={({ item }) => <Transaction item={item.transaction} />}
        initialNumToRender={PAGE_SIZE}
        onEndReached={() => failed || fetchNextTransactions()}
        onEndReachedThreshold={1}
        {...retryOnScroll}
        windowSize={7}
        ListFooterComponent={
          <ListStatus
            isAwaited={nextTransactionsHistoryLoading}
            failed={failed}
            isEmpty={transactions?.length === 0}
          />
        }
        contentContainerStyle={styles.list}
        refreshControl={
          <PullToRefresh
            refreshing={transactionHistoryLoading}
            onRefresh={() => void refetchTransactionHistory()}
            tintColor={colors.primary}
            colors={[colors.primary]}
          />
        }
      />
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  titleRow: { flexWrap: 'wrap', gap: sizes.base / 2 },
  list: { flexGrow: 1, paddingHorizontal: sizes.base * 2, paddingBottom: sizes.base * 2 },
}));
