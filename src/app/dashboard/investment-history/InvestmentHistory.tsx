import type { DailyInvestmentGroup, Investment } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { Navigation } from '@/app/vocabulary';
import { DailyInvestments, type DailyInvestmentsOptions } from './DailyInvestments';

const describeDay = ({ investmentDate, totalPurchaseAmountCents }: DailyInvestmentGroup) => ({
  title: formatCalendarDay(investmentDate, 'MMM dd, yyyy'),
  rightTitle: totalPurchaseAmountCents ? formatSignedCents(totalPurchaseAmountCents) : undefined,
});

/** An account's purchases of loans. */
export function InvestmentHistory(options: DailyInvestmentsOptions) {
  const navigation = useAppNavigation();

  function describeInvestment({ security }: Investment) {
    const loanId = security?.id;
    return {
      name: security?.name ?? '',
      onPress: loanId
        ? () => navigation.navigate(Navigation.PropertyDetails, { loanId })
        : undefined,
    };
  }

  return (
    <DailyInvestments
      describeDay={describeDay}
      describeInvestment={describeInvestment}
      {...options}
    />
  );
}
