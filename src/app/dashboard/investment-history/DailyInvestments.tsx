import type { DailyInvestmentGroup, Investment } from '@/app/api/records';
import { PaginationWithPageNumber } from '@/app/ui/banners/PaginationWithPageNumber';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { DayListHeader } from '@/app/ui/day-list/DayListHeader';
import { DayRow } from '@/app/ui/day-list/DayRow';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { InvestmentRow, type InvestmentFace } from './InvestmentRow';
import { useCancelInvestment } from './useCancelInvestment';
import {
  useDailyInvestmentGroupCollectionCollection,
  type InvestmentFilter,
} from './useDailyInvestmentGroupCollectionCollection';

export interface DailyInvestmentsOptions extends InvestmentFilter {
  showPagination?: boolean;
}

interface DailyInvestmentsProps extends DailyInvestmentsOptions {
  describeDay: (day: DailyInvestmentGroup) => { title?: string; rightTitle?: string };
  describeInvestment: (investment: Investment) => InvestmentFace;
}

/** Days that open to their purchases. The list does not scroll: the screen around it does. */
export function DailyInvestments({
  describeDay,
  describeInvestment,
  showPagination = true,
  ...filter
}: DailyInvestmentsProps) {
  const { days, loading, failed, pageNumber, totalPageCount, turnTo, refetch } =
    useDailyInvestmentGroupCollectionCollection(filter);
  const { canCancel, askToCancel, isCancelling } = useCancelInvestment();

  return (
    <Block fullWidth>
      {loading || days ? (
        <DayListHeader loading={loading} />
      ) : (
        <Block alignCenter p3>
          <CustomText unmask textCenter>
            {failed ? 'Error fetching data' : strings.INVESTMENTS.NO_INVESTMENTS_FOUND}
          </CustomText>
          {failed && (
            <TextButton unmask bold underline onPress={refetch}>
              Refresh
            </TextButton>
          )}
        </Block>
      )}
      {days?.map((day, index) => (
        <DayRow key={day.investmentDate ?? index} testID="investmentDay" {...describeDay(day)}>
          {day.investments?.map((investment) => (
            <InvestmentRow
              key={investment.id}
              amountCents={investment.purchaseAmountCents}
              onCancel={canCancel(investment) ? () => askToCancel(investment) : undefined}
              isCancelling={isCancelling}
              {...describeInvestment(investment)}
            />
          ))}
        </DayRow>
      ))}
      {showPagination && Boolean(totalPageCount) && (
        <PaginationWithPageNumber
          clearStyle
          mt3
          currentPage={pageNumber}
          totalPageCount={totalPageCount}
          setPageNumber={turnTo}
        />
      )}
    </Block>
  );
}
