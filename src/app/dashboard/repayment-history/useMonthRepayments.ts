import { useRef, useState } from 'react';
import type { RepaidInvestment } from '@/app/api/records';
import { SecurityTypeName } from '@/app/vocabulary';
import { monthRange } from './repaymentMonth';
import { useRepaidInvestments } from './useRepaidInvestments';

interface MonthState {
  repayments?: RepaidInvestment[];
  loading?: boolean;
  failed?: boolean;
}

/** One month's repaid investments. `load` asks once, and again only after a failure. */
export function useMonthRepayments(accountId: string, groupKey: string | null) {
  const { getRepaidInvestments } = useRepaidInvestments();
  const [state, setState] = useState<MonthState>({});
  const isRequested = useRef(false);

  function load() {
    const range = monthRange(groupKey);
    if (!range) return console.warn('No group key for month summary');
    if (isRequested.current) return;

    isRequested.current = true;
    setState({ loading: true });
    getRepaidInvestments({ accountId, ...range, securityType: SecurityTypeName.Loan }).then(
      (repayments) => setState({ repayments }),
      () => {
        isRequested.current = false;
        setState({ failed: true });
      },
    );
  }

  return { ...state, load };
}
