import { PaginationWithPageNumber } from '@/app/ui/banners/PaginationWithPageNumber';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';
import { RunRow } from './RunRow';
import { useRunHistory } from './useRunHistory';

interface AccountRunHistoryProps {
  resultsPerPage: number;
  showPagination?: boolean;
}

/** The automatic account's runs. The list does not scroll: the screen around it does. */
export function AccountRunHistory({ resultsPerPage, showPagination = true }: AccountRunHistoryProps) {
  const styles = useStyles();
  const { collection, loading, pageNumber, setPageNumber, canCancel, askToCancel, isCancelling } =
    useRunHistory(resultsPerPage);

  if (!loading && !collection) {
    return (
      <CustomText unmask textCenter p3>
        {strings.ACCOUNT_RUNS.NO_INVESTMENTS_FOUND}
      </CustomText>
    );
  }

  return (
    <Block fullWidth>
      <Block row justifyBetween px2 py1 style={styles.rule}>
        <CustomText unmask bold>
          Date
        </CustomText>
        <CustomText unmask bold>
          Amount
        </CustomText>
      </Block>
      {loading && <Spinner style={styles.spinner} />}
      {collection?.autoInvestorAccountRuns?.map((run) => (
        <RunRow
          key={run.id}
          run={run}
          onCancel={canCancel(run) ? () => askToCancel(run) : undefined}
          isCancelling={isCancelling}
          style={styles.rule}
        />
      ))}
      {collection && showPagination && (
        <PaginationWithPageNumber
          clearStyle
          currentPage={pageNumber}
          totalPageCount={collection.paginationMetadata?.totalPageCount}
          setPageNumber={setPageNumber}
        />
      )}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  rule: { borderBottomWidth: 1, borderBottomColor: colors.bodyText },
  spinner: { padding: sizes.base * 5 },
}));
