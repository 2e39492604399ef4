/*
 * Shows what the automatic account has invested and in cash, with a preview of its latest runs
 * below. The account id comes from the accounts query and selects the summary, which supplies both
 * amounts and is also passed to the projection screen as its starting point. A missing summary is
 * read in two ways: as zero for a loaded user who has no such account, and as unknown otherwise.
 */
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useScreenReload } from '@/app/frame/requests/useScreenReload';
import { AccountRunHistory } from '@/app/investing/aq3/run-history/AccountRunHistory';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, strings } from '@/app/vocabulary';
import { MoneyOverTimeChart } from '../money-over-time/MoneyOverTimeChart';
import { useChartSize } from '../money-over-time/useChartSize';
import { HistoryPreview, PREVIEW_LENGTH } from './HistoryPreview';
import { OutlinedPill } from './OutlinedPill';
import { PortfolioAmounts } from './PortfolioAmounts';
import { PORTFOLIO_EXPLANATION } from './portfolioExplanation';
import { usePortfolioSummary } from './usePortfolioSummary';

const copy = strings.PORTFOLIO_SCREEN;

/** The automatic account's investments and cash, and its latest runs. */
export function Portfolio() {
  const navigation = useAppNavigation();
  const chartSize = useChartSize();
  const reloadScreen = useScreenReload();
  const { user, autoInvestorAccountId, autoInvestorInvestmentCount } = useAccounts();
  // The id is null for someone without an automatic account, and the summary is then expected to
  // be null as well.
  const { summary, loading } = usePortfolioSummary(autoInvestorAccountId);
  // Someone without such an account does have $0.00 in it.
  const isKnown = summary !== null || (Boolean(user) && !autoInvestorAccountId);

  // The summary may be null here; the projection screen reads it with optional access and then
  // starts without opening figures. Both the section itself and the pill in its corner lead here.
  const openProjection = () =>
    navigation.navigate(Navigation.Projection, { startPageAccountSummary: summary });

  // Known amounts fall back to 0 cents, giving $0.00 in all three rows, while unknown ones stay
  // undefined and show as "$-". The loan count for the preview comes from the accounts query, so
  // it does not depend on the summary having loaded.
  return (
    <ScreenLayout
      testID="Portfolio"
      topPadding={0}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={copy.PORTFOLIO}
      refreshCallback={reloadScreen}
    >
      <Section
        noFlex
        divider={false}
        label={copy.MONEY_AT_WORK}
        rightComponent={<OutlinedPill title={copy.VIEW_PROJECTION} onPress={openProjection} />}
        onPress={openProjection}
        onPressTooltip={() => navigation.navigate(Navigation.TooltipModal, PORTFOLIO_EXPLANATION)}
      >
        <MoneyOverTimeChart noSubheader size={chartSize} />
        <PortfolioAmounts
          loading={loading}
          atWorkCents={isKnown ? (summary?.moneyAtWorkAmountCents ?? 0) : undefined}
          availableCents={isKnown ? (summary?.investableFundsAmountCents ?? 0) : undefined}
        />
      </Section>
      <HistoryPreview
        activeLoans={autoInvestorInvestmentCount}
        onViewAll={() => navigation.navigate(Navigation.AutoInvestorAccountRunHistory)}
      >
        <AccountRunHistory resultsPerPage={PREVIEW_LENGTH} showPagination={false} />
      </HistoryPreview>
    </ScreenLayout>
  );
}
