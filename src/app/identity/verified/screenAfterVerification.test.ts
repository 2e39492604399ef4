import { intervalDropdownOptions } from '@/app/money-movement/interval-picker/intervalDropdownOptions';
import { NavigationState } from '@/app/vocabulary';
import { screenAfterVerification } from './screenAfterVerification';

type Interruption = Parameters<typeof screenAfterVerification>[0];

const { InvestmentKYC, MoveFundsKYC, OneTimeTransferFlow, SignedIn } = NavigationState;

const INTERRUPTED: Interruption = {
  includeKYCFlow: true,
  navigationState: SignedIn,
  isOnboarding: false,
  mustOnboard: false,
  transfer: { amountCents: 600_000 },
  investment: { amountCents: 600_000 },
};
const monthly = { interval: intervalDropdownOptions.find(({ value }) => value === 'MONTHLY') };

test.each<[Partial<Interruption>, string]>([
  [{}, 'TransferConfirmation'],
  [{ transfer: null, navigationState: MoveFundsKYC }, 'MoveFundsFlow'],
  [{ transfer: { transferActivityType: 'cancelRecurring' } }, 'MoveFundsFlow'],
  [{ includeKYCFlow: false, navigationState: InvestmentKYC }, 'MoveFundsFlow'],
  [{ includeKYCFlow: false, mustOnboard: true }, 'OnboardingFlow'],
  [{ navigationState: InvestmentKYC }, 'InvestmentVerification'],
  [{ isOnboarding: true }, 'OnboardingInvestmentConfirmation'],
  [
    { isOnboarding: true, navigationState: InvestmentKYC, investment: monthly },
    'InvestmentVerification',
  ],
  [{ isOnboarding: true, navigationState: OneTimeTransferFlow }, 'TransferConfirmation'],
])('with %j verification leads to %s', (changes, name) => {
  expect(screenAfterVerification({ ...INTERRUPTED, ...changes })).toBe(name);
});
