import { useEffect, useState } from 'react';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { PaginationWithPageNumber } from '@/app/ui/banners/PaginationWithPageNumber';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { TransferHistoryItem } from './TransferHistoryItem';
import { newestTransfers, useFundsTransferList } from './useFundsTransferList';

const PAGE_SIZE = 25;

export function TransferHistory() {
  const { enqueueSnackbar } = useOverlay();
  const [page, setPage] = useState(1);
  const { fundsTransferList, loading, failed, error, refetchFundTransferList } =
    useFundsTransferList(newestTransfers(PAGE_SIZE, page));

  // A page that fails to load leaves the last one, and with it the pager, on the screen.
  const [shown, setShown] = useState(fundsTransferList);
  if (fundsTransferList && fundsTransferList !== shown) setShown(fundsTransferList);
  const totalCount = shown?.paginationMetadata?.totalCount || 1;
  const shownPage = shown?.paginationMetadata?.pageNumber ?? page;

  function turnTo(next: number) {
    // The page that failed is still the current question.
    if (next === page) return refetchFundTransferList();
    setPage(next);
  }

  useEffect(() => {
    if (error && !loading) enqueueSnackbar({ body: strings.SNACKBAR.TRANSFER_FETCH_ERROR });
  }, [error, loading, enqueueSnackbar]);

  return (
    <ScreenLayout
      testID="transferHistoryScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.TransferHistory)}
      refreshCallback={() => turnTo(shownPage)}
    >
      {shown?.fundsTransfers?.map((transfer, index) => (
        <TransferHistoryItem key={transfer.transactionNumber ?? index} fundsTransfer={transfer} />
      ))}
      {failed && !shown ? (
        <LoadFailure inset message={error} onRetry={refetchFundTransferList} />
      ) : (
        <PaginationWithPageNumber
          clearStyle
          mt3
          loading={loading}
          currentPage={shownPage}
          totalPageCount={Math.ceil(totalCount / PAGE_SIZE)}
          setPageNumber={turnTo}
        />
      )}
    </ScreenLayout>
  );
}
