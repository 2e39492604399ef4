import { useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { TabBarClearance } from '@/app/frame/navigation/TabBarClearance';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useScreenReload } from '@/app/frame/requests/useScreenReload';
import { TransferInvestPromoBanner } from '@/app/money-movement/promo-banner/TransferInvestPromoBanner';
import { UserStatusNotification } from '@/app/money-movement/status-banner/UserStatusNotification';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout, type ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';
import { strings } from '@/app/vocabulary';
import { AccountsCard } from '../accounts/AccountsCard';
import { DiscoverCards } from '../discover/DiscoverCards';
import { DashboardInvestCta } from '../invest-cta/DashboardInvestCta';
import { MoneyOverTimeChart } from '../money-over-time/MoneyOverTimeChart';
import { useChartSize } from '../money-over-time/useChartSize';
import { NextSteps } from '../next-steps/NextSteps';
import { LabelledCard } from '../page/LabelledCard';
import { RecentTransactions } from '../transactions/RecentTransactions';
import { CorbelUpgradeOffer } from '../upgrade-card/CorbelUpgradeOffer';
import { DashboardPrompts } from './DashboardPrompts';
import { TotalPortfolioValue } from './TotalPortfolioValue';
import { useSoleAccountSelection } from './useSoleAccountSelection';
import { useTotalPortfolioValue } from './useTotalPortfolioValue';

/** The home tab: all of the investor's money on one page. */
export function Dashboard() {
  const chartSize = useChartSize();
  const {
    hasInvestorAccounts,
    autoInvestorAccountId,
    selectedAccountId,
    selectedAccountIds,
    isTransferInvestPromoActive,
    transferInvestPromo,
  } = useAccounts();
  const total = useTotalPortfolioValue();
  const reloadScreen = useScreenReload();
  const layout = useRef<ScreenLayoutHandle>(null);
  const [error, setError] = useState<string | null>(null);
  const [isPromoDismissed, setIsPromoDismissed] = useState(false);

  function showError(message: string | null) {
    LayoutAnimation.easeInEaseOut();
    setError(message);
    layout.current?.scrollTo({ y: 0 });
  }

  useOnFocus(({ isFirst }) => isFirst || reloadScreen());
  useSoleAccountSelection();

  return (
    <ScreenLayout
      ref={layout}
      fullBleed
      testID="Dashboard"
      topPadding={0}
      refreshCallback={() => reloadScreen(total.reload())}
    >
      <DashboardPrompts />
      <UserStatusNotification
        showAutoInvestorAlert={false}
        customError={{ message: error, setCustomError: showError }}
      />
      {isTransferInvestPromoActive && transferInvestPromo && !isPromoDismissed && (
        <TransferInvestPromoBanner
          style={styles.promo}
          onDismiss={() => setIsPromoDismissed(true)}
        />
      )}
      <Block container>
        {autoInvestorAccountId && <CorbelUpgradeOffer accountSecureId={autoInvestorAccountId} />}
        <TotalPortfolioValue totalCents={total.totalCents} isAwaited={total.isAwaited} />
        <MoneyOverTimeChart
          noSubheader
          includeCashBalance
          accountSecureIds={selectedAccountIds}
          size={chartSize}
        />
        <AccountsCard />
        <NextSteps />
        {hasInvestorAccounts && (
          <LabelledCard label={strings.LRO_DASHBOARD.AVAILABLE_TO_INVEST}>
            <DashboardInvestCta
              showTotal={selectedAccountIds.length > 1}
              allAccounts={!selectedAccountId}
              setError={showError}
            />
          </LabelledCard>
        )}
        <DiscoverCards width={chartSize.width} />
        <RecentTransactions accountSecureIds={selectedAccountIds} />
      </Block>
      <TabBarClearance />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  promo: { marginTop: 16 },
});
