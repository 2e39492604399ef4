import { NavigationState } from '@/app/vocabulary';
import { screenAfterVerification } from './screenAfterVerification';

const { InvestmentKYC, MoveFundsKYC, OneTimeTransferFlow, SignedIn } = NavigationState;

const INTERRUPTED = {
  includeKYCFlow: true,
  navigationState: SignedIn,
  isOnboarding: false,
  hasStoredTransfer: true,
};

test.each([
  [{}, 'TransferConfirmation'],
  [{ hasStoredTransfer: false, navigationState: MoveFundsKYC }, 'MoveFundsFlow'],
  [{ includeKYCFlow: false, navigationState: InvestmentKYC }, 'MoveFundsFlow'],
  [{ navigationState: InvestmentKYC }, 'InvestmentVerification'],
  [{ isOnboarding: true }, 'OnboardingInvestmentConfirmation'],
  [{ isOnboarding: true, navigationState: OneTimeTransferFlow }, 'TransferConfirmation'],
])('with %j verification leads to %s', (changes, name) => {
  expect(screenAfterVerification({ ...INTERRUPTED, ...changes })).toBe(name);
});
