import type { RepaidInvestment } from '@/app/api/records';
import { useQuestionState } from '@/app/frame/requests/useQuestionState';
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

  async function load(key: string) {
    const range = monthRange(key);
    if (!range) return console.warn('No group key for month summary');

    const awaited = { loading: true };
    const settle = (outcome: MonthLoad) =>
      update((held) =>
        held.loads[key] === awaited ? { loads: { ...held.loads, [key]: outcome } } : {},
      );

    update((held) => ({ loads: { ...held.loads, [key]: awaited } }));
    await getRepaidInvestments({ accountId, ...range, securityType: SecurityTypeName.Loan }).then(
      (repayments) => settle({ repayments }),
      () => settle({ failed: true }),
    );
  }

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
