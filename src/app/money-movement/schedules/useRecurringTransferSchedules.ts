import { useEffect, useRef } from 'react';
import {
  CreateRecurringTransferScheduleDocument,
  type CreateRecurringTransferScheduleMutationVariables,
  RecurringTransferSchedulesDocument,
  RemoveRecurringTransferScheduleDocument,
  type RemoveRecurringTransferScheduleMutationVariables,
  UpdateRecurringTransferScheduleDocument,
  type UpdateRecurringTransferScheduleMutationVariables,
} from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useApi } from '@/app/frame/client/ApiClientWrapper';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { AccountTypeName, AnalyticsEvent } from '@/app/vocabulary';
import { byNextTransfer } from './byNextTransfer';
import type { ScheduleListOptions } from './ScheduleListOptions';
import { withoutSchedule } from './withoutSchedule';

interface Call<Variables> {
  variables: Variables;
}

/**
 * The standing orders from the user's banks into all of their accounts. The three changes resolve
 * with the payload or reject with a `RequestFailure`; the caller guards them against a second press.
 */
export function useRecurringTransferSchedules({
  fetchPolicy = 'cache-and-network',
}: ScheduleListOptions = {}) {
  const { accounts, accountIds, storedFundsTransfer, setStoredFundsTransfer } = useAccounts();
  const { mountedQueries } = useApi();
  const { sendEvent, sendMonetaryEvent } = useAnalytics();

  const { refetch, recheck, ...list } = useApiQuery(RecurringTransferSchedulesDocument, {
    variables: { accountSecureIds: accountIds },
    fetchPolicy,
  });

  // The hub stays mounted as a tab while its schedules run and their next days move on.
  const accountsAtLastLoad = useRef(accounts);
  useEffect(() => {
    if (accountsAtLastLoad.current === accounts) return;
    accountsAtLastLoad.current = accounts;
    void recheck();
  }, [accounts, recheck]);

  const creation = useApiMutation(CreateRecurringTransferScheduleDocument, {
    noPayloadMessage: 'No data returned from createRecurringTransferSchedule',
  });
  const update = useApiMutation(UpdateRecurringTransferScheduleDocument, {
    noPayloadMessage: 'No data returned from updateRecurringTransferSchedule',
    refetchQueries: [RecurringTransferSchedulesDocument],
  });
  const removal = useApiMutation(RemoveRecurringTransferScheduleDocument, {
    noPayloadMessage: 'No data returned from removeRecurringTransferSchedule',
  });

  async function createRecurringTransferSchedule({
    variables,
  }: Call<CreateRecurringTransferScheduleMutationVariables>) {
    const payload = await creation.mutate(variables);
    const amountCents = payload.recurringTransferSchedule?.amountCents ?? 0;
    sendMonetaryEvent(AnalyticsEvent.FundsScheduleTransferAdded, amountCents);
    return payload;
  }

  async function updateRecurringTransferSchedule({
    variables,
  }: Call<UpdateRecurringTransferScheduleMutationVariables>) {
    const payload = await update.mutate(variables);
    void sendEvent(AnalyticsEvent.FundsScheduleTransferUpdated);
    return payload;
  }

  async function removeRecurringTransferSchedule({
    variables,
  }: Call<RemoveRecurringTransferScheduleMutationVariables>) {
    const payload = await removal.mutate(variables);
    if (storedFundsTransfer?.id === String(variables.input.id)) setStoredFundsTransfer(null);
    list.setData((data) => ({
      ...data,
      recurringTransferSchedules: withoutSchedule(
        data.recurringTransferSchedules,
        variables.input.id,
      ),
    }));
    mountedQueries.refetch([RecurringTransferSchedulesDocument]);
    void sendEvent(AnalyticsEvent.FundsScheduleTransferRemoved);
    return payload;
  }

  const schedules = byNextTransfer(list.data?.recurringTransferSchedules);
  const into = (type: AccountTypeName) => schedules.filter(({ account }) => account?.type === type);

  return {
    recurringTransferSchedules: schedules,
    investorRecurringTransferSchedules: into(AccountTypeName.Investor),
    autoInvestorRecurringTransferSchedules: into(AccountTypeName.InvestorAuto),
    recurringTransferSchedulesLoading: list.loading,
    /** Loading, with nothing to show yet. */
    isFirstLoad: list.loading && !list.data,
    /** An empty list means that there are none only when this is true. */
    isKnown: list.data !== undefined,
    error: list.failure,
    refetch,
    /** A change is in flight. */
    loading: creation.loading || update.loading || removal.loading,
    createRecurringTransferSchedule,
    updateRecurringTransferSchedule,
    removeRecurringTransferSchedule,
  };
}
