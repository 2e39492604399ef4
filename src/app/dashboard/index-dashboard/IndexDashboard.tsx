import type { Account } from '@/app/api/records';
import { getInvestmentSummaries } from '@/app/frame/accounts/getInvestmentSummaries';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { useProductDashboardRefresh } from '@/app/frame/refresh/useProductDashboardRefresh';
import { UserStatusNotification } from '@/app/money-movement/status-banner/UserStatusNotification';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { AfterFirstDraw } from '@/app/ui/lazy/AfterFirstDraw';
import { AccountTypeName, IndexDashboardModal, Navigation, strings } from '@/app/vocabulary';
import { BalanceDisplay } from '../balance/BalanceDisplay';
import { DisbursementsChart } from '../disbursements-chart/DisbursementsChart';
import { MoneyOverTimeChart } from '../money-over-time/MoneyOverTimeChart';
import { useChartSize } from '../money-over-time/useChartSize';
import { EdgeToEdge } from '../page/EdgeToEdge';
import { CORBEL_SUBTYPES } from './corbelSubtypes';
import { IndexDashboardTitle } from './IndexDashboardTitle';
import { useIndexDashboardTooltip } from './useIndexDashboardTooltip';

const hasMoneyAtWork = (account: Account | null) =>
  getInvestmentSummaries(account).indexBalanceCents > 0 ||
  Boolean(account?.investedLoans?.totalCount);

/** An account's holdings of the Corbel Portfolio. */
export function IndexDashboard() {
  const navigation = useAppNavigation();
  const chartSize = useChartSize();
  const { account: selectedAccount } = useAccounts();
  const account = useRouteParams(Navigation.IndexDashboard).account ?? selectedAccount;
  const { refresh, isBalanceKnown } = useProductDashboardRefresh();
  const openTooltip = useIndexDashboardTooltip();

  return (
    <ScreenLayout
      fadeHeaderOpacity
      testID="IndexDashboard"
      headerLeftComponent={<BackButton />}
      headerCenterComponent={<IndexDashboardTitle />}
      refreshCallback={refresh}
    >
      <Block mb3>
        <BalanceDisplay screen={Navigation.IndexDashboard} loading={!isBalanceKnown} />
      </Block>
      <EdgeToEdge>
        <UserStatusNotification
          showAutoInvestorAlert={account?.type === AccountTypeName.InvestorAuto}
        />
      </EdgeToEdge>
      {hasMoneyAtWork(account) && (
        <Section
          noFlex
          divider={false}
          label={strings.INDEX_DASHBOARD.HEADER}
          onPress={() => navigation.navigate(Navigation.CorbelInvestmentHistory, { account })}
          onPressTooltip={() => openTooltip(IndexDashboardModal.MoneyAtWorkTooltip)}
        >
          <MoneyOverTimeChart noSubheader size={chartSize} securitySubtypes={CORBEL_SUBTYPES} />
        </Section>
      )}
      <AfterFirstDraw>
        <DisbursementsChart
          isDashboard
          showSummaryItems
          account={account}
          securitySubtypes={CORBEL_SUBTYPES}
          onPressNavigation={() => navigation.navigate(Navigation.CorbelDisbursementHistory)}
        />
      </AfterFirstDraw>
    </ScreenLayout>
  );
}
