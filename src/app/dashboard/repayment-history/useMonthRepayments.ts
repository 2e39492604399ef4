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

  async function askFor(key: string) {
    const range = monthRange(key);
    if (range) {
      return getRepaidInvestments({ accountId, ...range, securityType: SecurityTypeName.Loan });
    }
    console.warn('No group key for month summary');
  }

  async function load(key: string) {
    const awaited = { loading: true };
    const settle = (outcome: MonthLoad) =>
      update((held) =>
        held.loads[key] === awaited ? { loads: { ...held.loads, [key]: outcome } } : {},
      );

    update((held) => ({ loads: { ...held.loads, [key]: awaited } }));
    await askFor(key).then(
      (repayments) => settle({ repayments }),
      () => settle({ failed: true }),
    );
  }

  const recheck = useStableCallback(async () => {
    // The closed months are forgotten, and asked for as they are opened.
    update((held) => ({
      loads: Object.fromEntries(openKeys.map((key) => [key, held.loads[key]])),
    }));
    const asked = openKeys.map(async (key) => {
      const repayments = await askFor(key).catch(() => undefined);
      if (!repayments) return;
      update((held) =>
        held.loads[key] === loads[key] ? { loads: { ...held.loads, [key]: { repayments } } } : {},
      );
    });
    await Promise.all(asked);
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
      return Promise.all(openKeys.map(load));
    },
  };
}
