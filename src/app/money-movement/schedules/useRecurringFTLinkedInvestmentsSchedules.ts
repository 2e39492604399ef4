import {
  CREATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
  GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
  REMOVE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
  UPDATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE,
} from '@/app/api/transferLinkedInvestments';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import type { Navigation } from '@/app/vocabulary';
import { byNextTransfer } from './byNextTransfer';

/**
 * The recurring bank transfers whose money is invested at each run. The three changes take
 * `{ input }`, and resolve with the payload or reject with a `RequestFailure`.
 */
export function useRecurringFTLinkedInvestmentsSchedules({
  navigationScreen: screen,
}: { navigationScreen?: Navigation } = {}) {
  const { accountIds } = useAccounts();

  const { data } = useApiQuery(GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, {
    screen,
    variables: { accountSecureIds: accountIds },
    fetchPolicy: 'cache-and-network',
    onFailure: ({ text }) => console.log('RecurringFtLinkedInvestmentSchedules error', text),
  });
  // The list stays mounted under the screen that edits one of its rows.
  const reloading = { screen, refetchQueries: [GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE] };
  const creation = useApiMutation(CREATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, { screen });
  const update = useApiMutation(UPDATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, reloading);
  const removal = useApiMutation(REMOVE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE, reloading);

  return {
    recurringFtLinkedInvestmentSchedules: byNextTransfer(
      data?.recurringFtLinkedInvestmentSchedules,
    ),
    createRecurringFtLinkedInvestmentSchedule: creation.mutate,
    updateRecurringFtLinkedInvestmentSchedule: update.mutate,
    removeRecurringFtLinkedInvestmentSchedule: removal.mutate,
    /** A change is in flight. */
    loading: creation.loading || update.loading || removal.loading,
  };
}
