import { RepaidInvestmentsDocument } from '@/app/api/generated/operations';
import type { RepaidInvestment } from '@/app/api/records';
import { useMountedQuery } from '@/app/frame/requests/useMountedQuery';
import { useQuestionState } from '@/app/frame/requests/useQuestionState';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { SecurityTypeName } from '@/app/vocabulary';
import { monthRange } from './repaymentMonth';
import { useRepaidInvestments } from './useRepaidInvestments';

export interface MonthLoad {
  repayments?: RepaidInvestment[];
  loading?: boolean;
  failed?: boolean;
}

interface Months {
  openKeys: string[];
  loads: Partial<Record<string, MonthLoad>>;
}

/** Which of an account's months are open, and the investments repaid in each, by group key. */
export function useMonthRepayments(accountId: string) {
  const { getRepaidInvestments } = useRepaidInvestments();
  const [{ openKeys, loads }, update] = useQuestionState<Months>(accountId, () => ({
    openKeys: [],
    loads: {},
  }));

  async function load(key: string, { quietly = false } = {}) {
    const range = monthRange(key);
    if (!range) return console.warn('No group key for month summary');

    const replaced = quietly ? loads[key] : { loading: true };
    const settle = (outcome: MonthLoad) =>
      update((held) =>
        held.loads[key] === replaced ? { loads: { ...held.loads, [key]: outcome } } : {},
      );

    if (!quietly) update((held) => ({ loads: { ...held.loads, [key]: replaced } }));
    await getRepaidInvestments({ accountId, ...range, securityType: SecurityTypeName.Loan }).then(
      (repayments) => settle({ repayments }),
      () => quietly || settle({ failed: true }),
    );
  }

  const recheck = useStableCallback(() => {
    // The closed months are forgotten, and asked for as they are opened.
    update((held) => ({
      loads: Object.fromEntries(openKeys.map((key) => [key, held.loads[key]])),
    }));
    return Promise.all(openKeys.map((key) => load(key, { quietly: true })));
  });
  useMountedQuery({
    document: RepaidInvestmentsDocument,
    refetch: recheck,
    recheck,
    reloadsWithScreen: false,
  });

  return {
    openKeys,
    loads,
    /** A month is asked for once, and again only after a failure. */
    toggle(key: string) {
      const others = openKeys.filter((each) => each !== key);
      update(() => ({ openKeys: openKeys.includes(key) ? others : [...others, key] }));
      if (!loads[key] || loads[key].failed) void load(key);
    },
    /** Forgets every month's list, and asks again for those that are open. */
    reload() {
      update(() => ({ loads: {} }));
      return Promise.all(openKeys.map((key) => load(key)));
    },
  };
}
