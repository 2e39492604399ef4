/*
 * Shows the account's loan balance, spare cash and their sum above a short preview of its
 * investment history. The accounts query feeds the amounts and the active loan count, while the
 * chart and the history are separate components, the latter given the account's id. An accounts
 * error discards the whole record, so the amounts and the count disappear together instead of
 * showing old figures. Pulling to refresh starts the accounts refetch and hands its result to the
 * screen reload.
 */
import { getInvestmentSummaries } from '@/app/frame/accounts/getInvestmentSummaries';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useScreenReload } from '@/app/frame/requests/useScreenReload';
import { Section } from '@/app/ui/cards/Section';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, SecuritySubtypeName, strings } from '@/app/vocabulary';
import { InvestmentHistory } from '../investment-history/InvestmentHistory';
import { MoneyOverTimeChart } from '../money-over-time/MoneyOverTimeChart';
import { useChartSize } from '../money-over-time/useChartSize';
import { ActiveLoans } from './ActiveLoans';
import { HistoryPreview, PREVIEW_LENGTH } from './HistoryPreview';
import { PortfolioAmounts } from './PortfolioAmounts';
import { PORTFOLIO_EXPLANATION } from './portfolioExplanation';

const copy = strings.PORTFOLIO_SCREEN;

/** The selected account's loans and cash, and its latest purchases. */
export function LroPortfolio() {
  const navigation = useAppNavigation();
  const chartSize = useChartSize();
  const { account, accountSecureId, accountsError, refetchAccounts } = useAccounts();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const reloadScreen = useScreenReload();
  // Both amounts come from this one record, so their sum never counts the same money twice.
  const current = accountsError ? null : account;
  // Missing whenever the record is, which leaves the available amount undefined, and with it the
  // total. A summary that is present but has a null cash figure counts as 0 cents instead.
  const summary = current?.startPageAccountSummary;
  // Stays undefined when the record has no loan count. The heading then shows 0 if a record is
  // there, and passes the missing record itself on if not, so "none" and "not known" stay apart.
  const activeLoans = current?.investedLoans?.totalCount;

  // Coming back to the screen refetches only after a failed load; a return with good data sends
  // nothing from here.
  useOnFocus(({ isFirst }) => (isFirst || accountsError) && refetchAccounts());

  return (
    <ScreenLayout
      testID="LroPortfolio"
      topPadding={0}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={copy.PORTFOLIO}
      refreshCallback={() => reloadScreen(refetchAccounts())}
    >
      <Section
        noFlex
        divider={false}
        label={copy.MONEY_AT_WORK}
        rightComponent={<ActiveLoans count={current && (activeLoans ?? 0)} />}
        onPressTooltip={() => navigation.navigate(Navigation.TooltipModal, PORTFOLIO_EXPLANATION)}
      >
        <MoneyOverTimeChart
          noSubheader
          size={chartSize}
          securitySubtypes={[SecuritySubtypeName.Loan]}
        />
        <PortfolioAmounts
          loading={isAwaitingAccounts}
          atWorkCents={current ? getInvestmentSummaries(current).lroBalanceCents : undefined}
          availableCents={summary ? (summary.investableFundsAmountCents ?? 0) : undefined}
        />
      </Section>
      <HistoryPreview
        activeLoans={activeLoans}
        onViewAll={() => navigation.navigate(Navigation.LroInvestmentHistory)}
      >
        <InvestmentHistory
          accountSecureId={accountSecureId}
          resultsPerPage={PREVIEW_LENGTH}
          showPagination={false}
        />
      </HistoryPreview>
    </ScreenLayout>
  );
}
