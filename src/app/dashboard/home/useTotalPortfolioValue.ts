import { useEffect, useEffectEvent, useRef } from 'react';
import { GET_MONEY_AT_WORK_OVER_TIME } from '@/app/api/portfolio';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useLazyApiQuery } from '@/app/frame/requests/useLazyApiQuery';
import { useQuestionState } from '@/app/frame/requests/useQuestionState';
import type { SecuritySubtypeName } from '@/app/vocabulary';
import { allTimeRange, LONGEST_LOOK_BACK_DAYS } from '../money-over-time/lookBack';
import {
  DASHBOARD_SECURITY_SUBTYPES,
  NOTE_SECURITY_SUBTYPES,
  totalPortfolioValueCents,
} from './portfolioValue';

interface Total {
  cents?: number;
  /** Which request the amount came from. */
  turn: number;
  failed: boolean;
}

/**
 * The selected accounts' investments and cash together. The three parts come from three answers, so
 * the total changes only once all are in: new cash beside old investments would be a wrong sum.
 */
export function useTotalPortfolioValue() {
  const { user, selectedAccountIds, selectedAccountsCashBalanceCents } = useAccounts();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const { query } = useLazyApiQuery(GET_MONEY_AT_WORK_OVER_TIME);
  const selection = selectedAccountIds.join();
  const [total, update] = useQuestionState<Total>(selection, () => ({ turn: 0, failed: false }));
  const lastTurn = useRef(0);

  async function totalValueOf(securitySubtypes: SecuritySubtypeName[]) {
    const answer = await query({
      accountSecureIds: selectedAccountIds,
      input: { securitySubtypes },
      ...allTimeRange(LONGEST_LOOK_BACK_DAYS),
    }).catch(() => undefined);
    return answer?.multiAccountInvestorActivitySummary?.customSummary;
  }

  const load = useEffectEvent(async () => {
    lastTurn.current += 1;
    const turn = lastTurn.current;
    const [securities, notes] = await Promise.all([
      totalValueOf(DASHBOARD_SECURITY_SUBTYPES),
      totalValueOf(NOTE_SECURITY_SUBTYPES),
    ]);
    if (!securities || !notes) return update(() => ({ failed: true }));

    const cents = totalPortfolioValueCents(securities, notes, selectedAccountsCashBalanceCents);
    update((held) => (turn > held.turn ? { cents, turn } : {}));
  });

  // Each reload of the accounts brings a new `user`, and with it new cash.
  useEffect(() => {
    if (user && selection) void load();
  }, [user, selection]);

  const isAwaited = isAwaitingAccounts || (Boolean(user) && selection !== '' && !total.failed);
  return { totalCents: total.cents, loading: total.cents === undefined && isAwaited };
}
