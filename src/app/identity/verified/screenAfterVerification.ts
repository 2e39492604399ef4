import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { Navigation, NavigationState, TransferActivityType } from '@/app/vocabulary';

const TRANSFER_STATES: (NavigationState | null)[] = [
  NavigationState.MoveFundsKYC,
  NavigationState.OneTimeTransferFlow,
  NavigationState.RecurringTransferFlow,
];

interface Whereabouts {
  navigationState: NavigationState | null;
  isOnboarding: boolean;
}

interface Interruption extends Whereabouts {
  /** Set by whatever sent the investor through verification. */
  includeKYCFlow: boolean;
  mustOnboard: boolean;
  transfer: FundsTransferParams | null;
  investment: ProductInvestment | null;
}

/** A state that names neither kind of order means the first investment, while that is to come. */
export function namesTransfer({ navigationState, isOnboarding }: Whereabouts) {
  return isOnboarding
    ? TRANSFER_STATES.includes(navigationState)
    : navigationState !== NavigationState.InvestmentKYC;
}

/** Where verification interrupted the investor, or else where they can go on. */
export function screenAfterVerification(interruption: Interruption) {
  const { includeKYCFlow, isOnboarding, mustOnboard, transfer, investment } = interruption;
  // After a restart nobody knows what was interrupted. A first investment may still be to come.
  if (!includeKYCFlow) return mustOnboard ? Navigation.OnboardingFlow : Navigation.MoveFundsFlow;

  if (namesTransfer(interruption)) {
    const isWaiting =
      transfer && transfer.transferActivityType !== TransferActivityType.CancelRecurring;
    return isWaiting ? Navigation.TransferConfirmation : Navigation.MoveFundsFlow;
  }
  // Onboarding's confirmation debits once, today. Only the investment flow stores a frequency.
  return isOnboarding && !investment?.interval
    ? Navigation.OnboardingInvestmentConfirmation
    : Navigation.InvestmentVerification;
}
