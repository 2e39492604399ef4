import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Section } from '@/app/ui/cards/Section';
import { Navigation, SecuritySubtypeName, strings } from '@/app/vocabulary';
import { earningsFigures } from './earningsFigures';
import { EarningsSummary } from './EarningsSummary';
import { RangeChart } from './RangeChart';
import { useRange } from './useRange';
import { useRepaidLoans } from './useRepaidLoans';

interface LroEarningsChartProps {
  /** Adds the range's five figures, and their explanation. */
  showSummaryItems?: boolean;
  isDashboard?: boolean;
  /** An index of `RANGES`; all time when absent. */
  initialRange?: number;
  divider?: boolean;
  /** The card leads to the earnings screen. */
  showArrow?: boolean;
}

/** What the selected account's loans have repaid. */
export function LroEarningsChart({
  showSummaryItems,
  isDashboard,
  initialRange,
  divider,
  showArrow = true,
}: LroEarningsChartProps) {
  const navigation = useAppNavigation();
  const { account } = useAccounts();
  const range = useRange(initialRange);
  const { repaid, loading, allTimePrincipalCents } = useRepaidLoans(range.key);
  const figures = earningsFigures(repaid);

  const explain = () =>
    navigation.navigate(Navigation.TooltipModal, {
      items: figures.map(({ label, explanation }) => ({ title: label, description: explanation })),
    });

  return (
    <Section
      noFlex
      testID="lroEarningsChart"
      label={showArrow ? strings.EARNINGS.ALT_CHART_LABEL : strings.EARNINGS.CHART_LABEL}
      divider={divider}
      onPress={showArrow ? () => navigation.navigate(Navigation.Earnings) : undefined}
      onPressTooltip={showSummaryItems ? explain : undefined}
    >
      <RangeChart
        scope={{
          accountSecureIds: account ? [account.id] : [],
          createdAt: account?.createdAt,
          securitySubtypes: [SecuritySubtypeName.Loan],
        }}
        range={range}
        isDashboard={isDashboard}
      />
      {showSummaryItems && (
        <EarningsSummary figures={figures} allTimeCents={allTimePrincipalCents} loading={loading} />
      )}
    </Section>
  );
}
