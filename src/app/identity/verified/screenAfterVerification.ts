import { Navigation, NavigationState } from '@/app/vocabulary';

const TRANSFER_STATES: (NavigationState | null)[] = [
  NavigationState.MoveFundsKYC,
  NavigationState.OneTimeTransferFlow,
  NavigationState.RecurringTransferFlow,
];

interface Interruption {
  /** Set by whatever sent the investor through verification. */
  includeKYCFlow: boolean;
  navigationState: NavigationState | null;
  isOnboarding: boolean;
  hasStoredTransfer: boolean;
}

/** Where verification interrupted the investor, or else where they can start moving money. */
export function screenAfterVerification({
  includeKYCFlow,
  navigationState,
  isOnboarding,
  hasStoredTransfer,
}: Interruption) {
  if (!includeKYCFlow) return Navigation.MoveFundsFlow;

  // Someone who is still onboarding can start a transfer too.
  const leftTransfer = hasStoredTransfer && TRANSFER_STATES.includes(navigationState);
  if (isOnboarding && !leftTransfer) return Navigation.OnboardingInvestmentConfirmation;
  if (navigationState === NavigationState.InvestmentKYC) return Navigation.InvestmentVerification;
  return hasStoredTransfer ? Navigation.TransferConfirmation : Navigation.MoveFundsFlow;
}
