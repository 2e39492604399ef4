import { type PropsWithChildren, useState } from 'react';
import type { RecurringInvestmentSchedule } from '@/app/api/records';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { useStoredValue } from '../storage/useStoredValue';
import type { ProductInvestment } from './ProductInvestment';
import { storedInvestment } from './storedDrafts';
import { InvestmentContext, type InvestmentSource, InvestmentState } from './useInvestments';

export function InvestmentProvider({ children }: PropsWithChildren) {
  const { value: storedProductInvestment, controls } = useStoredValue(storedInvestment);
  const [investmentState, setInvestmentStateValue] = useState<InvestmentState>(
    InvestmentState.Create,
  );
  const [lostOrders, setLostOrders] = useState<ProductInvestment[]>([]);
  const [recurringInvestment, setRecurringInvestment] =
    useState<RecurringInvestmentSchedule | null>(null);
  const [investmentSource, setInvestmentSource] = useState<InvestmentSource | null>(null);

  const resetStoredInvestments = useStableCallback(() => {
    setInvestmentStateValue(InvestmentState.Create);
    setRecurringInvestment(null);
    setInvestmentSource(null);
    return controls.clear(null);
  });

  const investments = {
    investmentState,
    setInvestmentStateValue,
    storedProductInvestment,
    setStoredProductInvestment: controls.save,
    lostOrders,
    addLostOrder: (order: ProductInvestment) => setLostOrders((earlier) => [...earlier, order]),
    recurringInvestment,
    setRecurringInvestment,
    investmentSource,
    setInvestmentSource,
    resetStoredInvestments,
  };
  return <InvestmentContext value={investments}>{children}</InvestmentContext>;
}
