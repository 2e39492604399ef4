import { useState } from 'react';
import type { AutoInvestorAccountRun } from '@/app/api/records';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { usePager } from '@/app/ui/day-list/usePager';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { DarkFlag, SnackbarType, strings } from '@/app/vocabulary';
import { useAutoInvestorAccountRunCollection } from './useAutoInvestorAccountRunCollection';
import { useCancelAccountRun } from './useCancelAccountRun';

const copy = strings.ACCOUNT_RUNS;

/** The page of runs that is shown, and the way to cancel one of them. */
export function useRunHistory(resultsPerPage: number) {
  const { openModal, enqueueSnackbar } = useOverlay();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { onPageCount, ...pager } = usePager();
  // The page still offers a cancelled run until it has reloaded.
  const [cancelledIds, setCancelledIds] = useState<string[]>([]);

  const runs = useAutoInvestorAccountRunCollection({
    pageNumber: pager.currentPage,
    resultsPerPage,
    onPageCount,
    onError: () => enqueueSnackbar({ body: 'Error fetching data' }),
  });
  const cancellation = useCancelAccountRun({
    onCompleted(id) {
      setCancelledIds((ids) => [...ids, id]);
      enqueueSnackbar({ type: SnackbarType.Success, body: 'Investment cancelled' });
    },
    onError: () => enqueueSnackbar({ body: 'Error. Try again' }),
  });

  const allowsCancelling = getBooleanFeatureFlag(DarkFlag.CanCancelAQ3InvestmentRun);
  const canCancel = ({ id, cancellable }: AutoInvestorAccountRun) =>
    allowsCancelling && Boolean(cancellable) && !cancelledIds.includes(id);

  const askToCancel = ({ id }: AutoInvestorAccountRun) =>
    openModal({
      title: copy.MODAL_TITLE,
      message: copy.MODAL_MESSAGE,
      buttonText: copy.MODAL_CANCEL,
      textButtonText: copy.MODAL_KEEP,
      onPress: () => cancellation.cancelInvestment(id),
    });

  return {
    runs,
    pager,
    canCancel,
    askToCancel,
    isCancelling: cancellation.loading,
  };
}
