import { StyleSheet } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { SoftPushPrompt } from '@/app/frame/push/SoftPushPrompt';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, strings } from '@/app/vocabulary';
import { LroEarningsChart } from '../earnings-chart/LroEarningsChart';
import { OutlinedPill } from '../portfolio/OutlinedPill';
import { RepaymentHistory } from '../repayment-history/RepaymentHistory';
import { useRepaymentsChartData } from './useRepaymentsChartData';

export function Earnings() {
  const navigation = useAppNavigation();
  const { account, autoInvestorAccount, accountsError, refetchAccounts } = useAccounts();
  const { id, createdAt } = autoInvestorAccount ?? account ?? {};
  const { chartDataLoading } = useRepaymentsChartData(id, createdAt);

  useOnFocus(() => accountsError && refetchAccounts());

  return (
    <ScreenLayout
      noScroll
      fullBleed
      testID="Earnings"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle="LRO Earnings"
    >
      <RepaymentHistory
        shortlist
        // The card's all-time figures come with the accounts.
        onRefresh={refetchAccounts}
        refreshing={chartDataLoading}
        header={
          <>
            <SoftPushPrompt
              reportsAcceptance
              screen={Navigation.Earnings}
              activity={strings.PUSH_NOTIFICATION_TEST.REPAYMENT}
            />
            <LroEarningsChart showSummaryItems showArrow={false} divider={false} />
            <Section
              noFlex
              style={styles.historyTitle}
              label={strings.EARNINGS.REPAYMENT_HISTORY}
            />
          </>
        }
        footer={
          <Block alignCenter mt3 mb2>
            <OutlinedPill
              title={strings.EARNINGS.VIEW_ALL}
              onPress={() => navigation.navigate(Navigation.Repayments)}
            />
          </Block>
        }
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ historyTitle: { paddingBottom: 0 } });
