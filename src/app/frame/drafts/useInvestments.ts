import { createContext, use } from 'react';
import type { RecurringInvestmentSchedule } from '@/app/api/records';
import type { ProductInvestment } from './ProductInvestment';

/** What the investment flow is being used for. */
export const InvestmentState = { Create: 'Create', Edit: 'Edit', Cancel: 'Cancel' } as const;
export type InvestmentState = (typeof InvestmentState)[keyof typeof InvestmentState];

export type InvestmentSource = 'internal' | 'external';

interface InvestmentContextValue {
  investmentState: InvestmentState;
  setInvestmentStateValue: (state: InvestmentState) => void;
  storedProductInvestment: ProductInvestment | null;
  /** Holds the record at once; settles with the write. */
  setStoredProductInvestment: (investment: ProductInvestment | null) => Promise<void>;
  /** The first orders whose answers were lost. The draft may have been changed since. */
  lostOrders: ProductInvestment[];
  addLostOrder: (investment: ProductInvestment) => void;
  /** The schedule being edited. */
  recurringInvestment: RecurringInvestmentSchedule | null;
  setRecurringInvestment: (schedule: RecurringInvestmentSchedule | null) => void;
  investmentSource: InvestmentSource | null;
  setInvestmentSource: (source: InvestmentSource | null) => void;
  resetStoredInvestments: () => Promise<void>;
}

export const InvestmentContext = createContext<InvestmentContextValue | null>(null);

export function useInvestments() {
  const investments = use(InvestmentContext);
  if (!investments) throw new Error('useInvestments must be used within a InvestmentProvider');
  return investments;
}
