import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const onboardingScreens = {
  OnboardingFlow: lazyComponent(() =>
    import('@/app/onboarding/onboarding-flow/OnboardingFlow').then((m) => m.OnboardingFlow),
  ),
  OnboardingAccreditedInvestorSignature: lazyComponent(() =>
    import('@/app/onboarding/certification/OnboardingAccreditedInvestorSignature').then(
      (m) => m.OnboardingAccreditedInvestorSignature,
    ),
  ),
  OnboardingInvestmentAmount: lazyComponent(() =>
    import('@/app/onboarding/first-amount/OnboardingInvestmentAmount').then(
      (m) => m.OnboardingInvestmentAmount,
    ),
  ),
  OnboardingInvestmentConfirmation: lazyComponent(() =>
    import('@/app/onboarding/first-investment/OnboardingInvestmentConfirmation').then(
      (m) => m.OnboardingInvestmentConfirmation,
    ),
  ),
  SignUpFlow: lazyComponent(() =>
    import('@/app/onboarding/sign-up-flow/SignUpFlow').then((m) => m.SignUpFlow),
  ),
  InternationalLanding: lazyComponent(() =>
    import('@/app/onboarding/international/InternationalLanding').then(
      (m) => m.InternationalLanding,
    ),
  ),
  InvestorCreateAccountSuccess: lazyComponent(() =>
    import('@/app/onboarding/account-created/InvestorCreateAccountSuccess').then(
      (m) => m.InvestorCreateAccountSuccess,
    ),
  ),
} satisfies ScreenRegistry;
