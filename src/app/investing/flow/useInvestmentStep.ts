import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';

const NOTHING_CHOSEN: ProductInvestment = {};

/** What every step shares: the choices made so far, and the way on. */
export function useInvestmentStep() {
  const { storedProductInvestment, setStoredProductInvestment } = useInvestments();
  const moveOn = useMoveOn();
  const draft = storedProductInvestment ?? NOTHING_CHOSEN;

  function updateDraft(changes: ProductInvestment) {
    // The flow goes on from the copy in memory.
    setStoredProductInvestment({ ...draft, ...changes }).catch((failure: unknown) =>
      console.warn('Could not store the pending investment', failure),
    );
  }

  return { draft, updateDraft, moveOn };
}
