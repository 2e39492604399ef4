import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { MultiAccountInvestorActivitySummaryDocument } from '@/app/api/generated/operations';
import { selectionFields } from '@/app/frame/accounts/selectionFields';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { useLazyApiQuery } from '@/app/frame/requests/useLazyApiQuery';
import { useMountedQuery } from '@/app/frame/requests/useMountedQuery';
import { useQuestionState } from '@/app/frame/requests/useQuestionState';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import type { SecuritySubtypeName } from '@/app/vocabulary';
import { allTimeRange, LONGEST_LOOK_BACK_DAYS } from '../money-over-time/lookBack';
import {
  DASHBOARD_SECURITY_SUBTYPES,
  NOTE_SECURITY_SUBTYPES,
  totalPortfolioValueCents,
} from './portfolioValue';

interface Total {
  /** Undefined when the round failed. */
  cents?: number;
  hasRoundEnded?: boolean;
}

/**
 * The selected accounts' investments and cash together. The cash comes with the accounts, so each
 * round reloads those too: old cash beside new investments would count the same money twice.
 * A round starts at each focus, at each choice of accounts and on `reload`.
 */
export function useTotalPortfolioValue() {
  const { selectedAccountId, selectedAccountIds, refetchAccounts, recheckAccounts } = useAccounts();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const isFocused = useIsFocused();
  const { query } = useLazyApiQuery(MultiAccountInvestorActivitySummaryDocument);
  const selection = selectedAccountIds.join();
  const [total, update] = useQuestionState<Total>(selection, () => ({}));
  const lastRound = useRef(0);
  const lastEnded = useRef(0);

  async function totalValueOf(securitySubtypes: SecuritySubtypeName[]) {
    if (!selection) return undefined;
    const answer = await query({
      accountSecureIds: selectedAccountIds,
      input: { securitySubtypes },
      ...allTimeRange(LONGEST_LOOK_BACK_DAYS),
    });
    return answer.multiAccountInvestorActivitySummary?.customSummary;
  }

  async function loadTotalCents(quietly: boolean) {
    const [user, securities, notes] = await Promise.all([
      quietly ? recheckAccounts() : refetchAccounts(),
      totalValueOf(DASHBOARD_SECURITY_SUBTYPES),
      totalValueOf(NOTE_SECURITY_SUBTYPES),
    ]);
    if (!user?.myAccounts || !securities || !notes) return undefined;
    const { selectedAccountsCashBalanceCents } = selectionFields(
      user.myAccounts,
      selectedAccountId,
    );
    return totalPortfolioValueCents(securities, notes, selectedAccountsCashBalanceCents);
  }

  async function reload({ quietly = false } = {}) {
    lastRound.current += 1;
    const round = lastRound.current;
    const cents = await loadTotalCents(quietly).catch(() => undefined);
    if (round < lastEnded.current || (quietly && cents === undefined)) return;
    lastEnded.current = round;
    update(() => ({ cents, hasRoundEnded: true }));
  }

  const startRound = useEffectEvent(reload);
  // Before the cards' requests, as a phone sends only a few at a time.
  useLayoutEffect(() => {
    if (!isFocused) return;
    void startRound();
    // The user may be leaving to move money, between one of the round's answers and the next.
    return () => {
      lastRound.current += 1;
      lastEnded.current = lastRound.current;
    };
  }, [isFocused, selection]);

  const recheck = useStableCallback(async () => {
    if (isFocused) await reload({ quietly: true });
  });
  useMountedQuery({
    document: MultiAccountInvestorActivitySummaryDocument,
    refetch: recheck,
    recheck,
    reloadsWithScreen: false,
  });

  return {
    totalCents: total.cents,
    isAwaited: isAwaitingAccounts || !total.hasRoundEnded,
    reload,
  };
}
