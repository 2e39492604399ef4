/*
 * Lays out the loan dashboard: balance, notices, a chart of money over time, the invest card, then
 * the portfolio summary and the earnings chart. Some sections take the account as a prop, while
 * the money chart reads it from useAccounts itself. Errors travel upwards: the invest card calls
 * showError, which keeps the message in state for the banner near the top. Presses lead to other
 * screens or, through openTooltip, to an explanation of terms.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useProductDashboardRefresh } from '@/app/frame/refresh/useProductDashboardRefresh';
import { UserStatusNotification } from '@/app/money-movement/status-banner/UserStatusNotification';
import { Notification } from '@/app/ui/banners/Notification';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout, type ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';
import { AfterFirstDraw } from '@/app/ui/lazy/AfterFirstDraw';
import { CustomText } from '@/app/ui/text/CustomText';
import {
  AccountTypeName,
  LroDashboardModal,
  Navigation,
  SecuritySubtypeName,
  strings,
} from '@/app/vocabulary';
import { BalanceDisplay } from '../balance/BalanceDisplay';
import { LroEarningsChart } from '../earnings-chart/LroEarningsChart';
import { DashboardInvestCta } from '../invest-cta/DashboardInvestCta';
import { MoneyOverTimeChart } from '../money-over-time/MoneyOverTimeChart';
import { useChartSize } from '../money-over-time/useChartSize';
import { EdgeToEdge } from '../page/EdgeToEdge';
import { LabelledCard } from '../page/LabelledCard';
import { PortfolioSummary } from '../portfolio-summary/PortfolioSummary';
import { ScreenContext } from '../portfolio-summary/ScreenContext';
import { useLroDashboardTooltip } from './useLroDashboardTooltip';

const copy = strings.LRO_DASHBOARD;

/** The selected account's loans. */
export function LroDashboard() {
  const navigation = useAppNavigation();
  // Goes to the chart as its size. The chart's placeholder takes its height from this, so the
  // sections below keep their place while the data loads. A width of 340 gives a height of 255.
  const chartSize = useChartSize();
  const { account, accountSecureId } = useAccounts();
  // refresh is handed to the layout as its refresh callback. Until isBalanceKnown is true, the
  // balance display is told that it is still loading.
  const { refresh, isBalanceKnown } = useProductDashboardRefresh();
  const openTooltip = useLroDashboardTooltip();
  // Held so that showError can scroll the page. It is null until the layout has mounted, hence the
  // optional call there.
  const layout = useRef<ScreenLayoutHandle>(null);
  // Null means no banner. A press on the banner sets it back to null, and a later error replaces
  // the message, so at most one shows at a time.
  const [error, setError] = useState<string | null>(null);

  // The banner sits near the top, but the card that reports errors lies further down. Without the
  // scroll, a user at that card could miss the message.
  function showError(message: string) {
    setError(message);
    layout.current?.scrollTo({ y: 0 });
  }

  return (
    <ScreenLayout
      ref={layout}
      fadeHeaderOpacity
      testID="LroDashboard"
      topPadding={0}
      contentStyle={styles.content}
      headerLeftComponent={<BackButton />}
      refreshCallback={refresh}
    >
      <Block alignCenter mb2>
        <CustomText unmask xlarge role="heading" mb1>
          {copy.TITLE}
        </CustomText>
        <BalanceDisplay
          screen={Navigation.LroDashboard}
          loading={!isBalanceKnown}
          onPressTooltip={() => openTooltip(LroDashboardModal.MoneyAtWorkTooltip)}
        />
      </Block>
      <EdgeToEdge>
        <UserStatusNotification
          showAutoInvestorAlert={account?.type === AccountTypeName.InvestorAuto}
        />
        {error && <Notification message={error} onPress={() => setError(null)} />}
      </EdgeToEdge>
      {Boolean(account?.investedLoans?.totalCount) && (
        <Section
          noFlex
          pb1
          divider={false}
          label={copy.HEADER}
          onPress={() => navigation.navigate(Navigation.LroPortfolio)}
        >
          <MoneyOverTimeChart
            useLRO
            size={chartSize}
            securitySubtypes={[SecuritySubtypeName.Loan]}
          />
        </Section>
      )}
      <LabelledCard mb3 label={copy.AVAILABLE_TO_INVEST}>
        <DashboardInvestCta account={account} setError={showError} />
      </LabelledCard>
      <AfterFirstDraw>
        <PortfolioSummary
          accountSecureId={accountSecureId}
          screenContext={ScreenContext.LroDashboard}
          onPress={() => navigation.navigate(Navigation.LroInvestmentHistory)}
          onPressTooltip={() => openTooltip(LroDashboardModal.PortfolioSummaryTooltip)}
        />
        <LroEarningsChart divider showArrow />
      </AfterFirstDraw>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  // The tab bar lies over the end of the page.
  content: { paddingBottom: 96 },
});
