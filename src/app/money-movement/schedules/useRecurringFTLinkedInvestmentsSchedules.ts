import {
  CreateRecurringFtLinkedInvestmentScheduleDocument,
  GetRecurringFtLinkedInvestmentScheduleDocument,
  RemoveRecurringFtLinkedInvestmentScheduleDocument,
  type RemoveRecurringFtLinkedInvestmentScheduleMutationVariables,
  UpdateRecurringFtLinkedInvestmentScheduleDocument,
} from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import type { Navigation } from '@/app/vocabulary';
import { byNextTransfer } from './byNextTransfer';
import type { ScheduleListOptions } from './ScheduleListOptions';
import { withoutSchedule } from './withoutSchedule';

/**
 * The recurring bank transfers whose money is invested at each run. The three changes take
 * `{ input }`, and resolve with the payload or reject with a `RequestFailure`.
 */
export function useRecurringFTLinkedInvestmentsSchedules({
  navigationScreen: screen,
  fetchPolicy = 'cache-and-network',
}: ScheduleListOptions & { navigationScreen?: Navigation } = {}) {
  const { accountIds } = useAccounts();
  const { mountedQueries } = useApi();

  const list = useApiQuery(GetRecurringFtLinkedInvestmentScheduleDocument, {
    screen,
    variables: { accountSecureIds: accountIds },
    fetchPolicy,
    onFailure: ({ text }) => console.log('RecurringFtLinkedInvestmentSchedules error', text),
  });
  const options = { screen };
  const creation = useApiMutation(CreateRecurringFtLinkedInvestmentScheduleDocument, options);
  const update = useApiMutation(UpdateRecurringFtLinkedInvestmentScheduleDocument, options);
  const removal = useApiMutation(RemoveRecurringFtLinkedInvestmentScheduleDocument, options);

  async function removeRecurringFtLinkedInvestmentSchedule(
    variables: RemoveRecurringFtLinkedInvestmentScheduleMutationVariables,
  ) {
    const payload = await removal.mutate(variables);
    list.setData((data) => ({
      ...data,
      recurringFtLinkedInvestmentSchedules: withoutSchedule(
        data.recurringFtLinkedInvestmentSchedules,
        variables.input.id,
      ),
    }));
    mountedQueries.refetch([GetRecurringFtLinkedInvestmentScheduleDocument]);
    return payload;
  }

  return {
    recurringFtLinkedInvestmentSchedules: byNextTransfer(
      list.data?.recurringFtLinkedInvestmentSchedules,
    ),
    /** Loading, with nothing to show yet. */
    isFirstLoad: list.loading && !list.data,
    /** An empty list means that there are none only when this is true. */
    isKnown: list.data !== undefined,
    error: list.failure,
    refetch: list.refetch,
    createRecurringFtLinkedInvestmentSchedule: creation.mutate,
    updateRecurringFtLinkedInvestmentSchedule: update.mutate,
    removeRecurringFtLinkedInvestmentSchedule,
    /** A change is in flight. */
    loading: creation.loading || update.loading || removal.loading,
  };
}
