import type { Account } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { Section } from '@/app/ui/cards/Section';
import type { SecuritySubtypeName } from '@/app/vocabulary';
import { EarningsSummary } from '../earnings-chart/EarningsSummary';
import { RangeChart } from '../earnings-chart/RangeChart';
import { useRange } from '../earnings-chart/useRange';
import { disbursementFigures } from './disbursementFigures';
import { useDisbursementsSummary } from './useDisbursementsSummary';

interface DisbursementsChartProps {
  /** The selected account when absent. */
  account?: Account | null;
  securitySubtypes: SecuritySubtypeName[];
  showSummaryItems?: boolean;
  /** Adds the divider and the arrow. */
  isDashboard?: boolean;
  /** An index of `RANGES`; all time when absent. */
  initialRange?: number;
  label?: string;
  onPressNavigation?: () => void;
}

/** What an account's holdings of these subtypes have paid out. */
export function DisbursementsChart({
  account: givenAccount,
  securitySubtypes,
  showSummaryItems,
  isDashboard = false,
  initialRange,
  label = 'Disbursements',
  onPressNavigation,
}: DisbursementsChartProps) {
  const { account: selectedAccount } = useAccounts();
  const account = givenAccount ?? selectedAccount;
  const scope = {
    accountSecureIds: account ? [account.id] : [],
    createdAt: account?.createdAt,
    securitySubtypes,
  };
  const range = useRange(initialRange);
  const { formattedDisbursementsSummary: totals, loading } = useDisbursementsSummary(scope);

  return (
    <Section
      noFlex
      testID="disbursementsChart"
      label={label}
      divider={isDashboard}
      showArrow={isDashboard}
      onPress={onPressNavigation}
    >
      <RangeChart scope={scope} range={range} isDashboard={isDashboard} />
      {showSummaryItems && (
        <EarningsSummary
          figures={disbursementFigures(totals?.[range.key])}
          allTimeCents={totals?.AllTime.totalPaymentsAmountCents}
          loading={loading && !totals}
        />
      )}
    </Section>
  );
}
