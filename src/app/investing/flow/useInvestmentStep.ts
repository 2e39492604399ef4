import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import type { Navigation } from '@/app/vocabulary';

type NextScreen = (typeof Navigation)[
  | 'InvestmentAmount'
  | 'InvestmentConfiguration'
  | 'VerifyInfo'
  | 'InvestmentVerification'
  | 'InvestmentSuccess'];

const NOTHING_CHOSEN: ProductInvestment = {};

/** What every step shares: the choices made so far, and the way on. */
export function useInvestmentStep() {
  const { storedProductInvestment, setStoredProductInvestment } = useInvestments();
  const { canGoToNextStep, goToNextStep } = useFlow();
  const navigation = useAppNavigation();
  const draft = storedProductInvestment ?? NOTHING_CHOSEN;

  function updateDraft(changes: ProductInvestment) {
    // The flow goes on from the copy in memory.
    setStoredProductInvestment({ ...draft, ...changes }).catch((failure: unknown) =>
      console.warn('Could not store the pending investment', failure),
    );
  }

  /** Inside the flow, the flow knows what comes next. */
  function moveOn(screenOutsideFlow: NextScreen) {
    if (canGoToNextStep) goToNextStep();
    else navigation.navigate(screenOutsideFlow);
  }

  return { draft, updateDraft, moveOn };
}
