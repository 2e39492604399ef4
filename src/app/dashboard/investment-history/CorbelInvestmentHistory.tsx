import type { DailyInvestmentGroup } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { Navigation, SecurityTypeName, strings } from '@/app/vocabulary';
import { CORBEL_SUBTYPES } from '../index-dashboard/corbelSubtypes';
import { DailyInvestments, type DailyInvestmentsOptions } from './DailyInvestments';

const describeDay = ({ investmentDate, totalPurchaseAmountCents }: DailyInvestmentGroup) => ({
  title: formatCalendarDay(investmentDate, 'MM/dd/yyyy'),
  rightTitle: formatSignedCents(totalPurchaseAmountCents ?? 0),
});

/** An account's purchases of the Corbel Portfolio. */
export function CorbelInvestmentHistory(options: DailyInvestmentsOptions) {
  const navigation = useAppNavigation();

  return (
    <DailyInvestments
      securityTypes={[SecurityTypeName.GeneralizedSecurity, SecurityTypeName.Reit]}
      securitySubtypes={CORBEL_SUBTYPES}
      describeDay={describeDay}
      describeInvestment={() => ({
        name: strings.CORBEL_INVESTMENTS.INVESTMENT,
        underline: true,
        onPress: () => navigation.navigate(Navigation.CorbelProductDetails),
      })}
      {...options}
    />
  );
}
