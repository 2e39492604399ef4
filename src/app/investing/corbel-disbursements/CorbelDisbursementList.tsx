import { PaginationWithPageNumber } from '@/app/ui/banners/PaginationWithPageNumber';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';
import { DisbursementRow } from './DisbursementRow';
import type { useDailyCorbelDisbursementGroupCollection } from './useDailyCorbelDisbursementGroupCollection';

type Disbursements = ReturnType<typeof useDailyCorbelDisbursementGroupCollection>;

export function CorbelDisbursementList({ disbursements }: { disbursements: Disbursements }) {
  const styles = useStyles();
  const { days, loading, failure, pageNumber, totalPageCount, turnTo } = disbursements;
  const hasPager = days !== undefined || totalPageCount !== undefined;

  if (!loading && !hasPager) {
    return (
      <CustomText unmask textCenter p3>
        {strings.DISBURSEMENTS_HISTORY.NO_DISBURSEMENTS_FOUND}
      </CustomText>
    );
  }

  return (
    <Block fullWidth>
      <Block row justifyBetween px2 py1 style={styles.heading}>
        <CustomText unmask bold>
          Date
        </CustomText>
        <CustomText unmask bold>
          Amount
        </CustomText>
      </Block>
      {loading && <Spinner style={styles.spinner} />}
      {failure && (
        <CustomText unmask textCenter p3 role="alert">
          {failure.text}
        </CustomText>
      )}
      {days?.map((day, index) => (
        <DisbursementRow key={day.disbursementDate ?? index} day={day} />
      ))}
      {hasPager && (
        <PaginationWithPageNumber
          clearStyle
          currentPage={pageNumber}
          totalPageCount={totalPageCount}
          setPageNumber={turnTo}
        />
      )}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  heading: { borderBottomWidth: 1, borderBottomColor: colors.bodyText },
  spinner: { padding: sizes.base * 5 },
}));
