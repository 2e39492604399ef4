import type { RemoveRecurringFtLinkedInvestmentScheduleMutationVariables } from '@/app/api/generated/types';
import {
  CREATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
  GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
  REMOVE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
  UPDATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
} from '@/app/api/transferLinkedInvestments';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useActiveQueries } from '@/app/frame/client/ActiveQueries';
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
  const activeQueries = useActiveQueries();

  const list = useApiQuery(GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, {
    screen,
    variables: { accountSecureIds: accountIds },
    fetchPolicy,
    onFailure: ({ text }) => console.log('RecurringFtLinkedInvestmentSchedules error', text),
  });
  const options = { screen, refetchIfInDoubt: [GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE] };
  const creation = useApiMutation(CREATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, options);
  const update = useApiMutation(UPDATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, options);
  const removal = useApiMutation(REMOVE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, options);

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
    activeQueries.refetch([GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE]);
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
