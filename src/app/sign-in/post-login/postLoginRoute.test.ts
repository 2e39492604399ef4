import { postLoginRoute, type SessionFacts } from './postLoginRoute';

const ordinary: SessionFacts = {
  hasUser: true,
  hasAccounts: true,
  uuid: 'uuid',
  kycState: null,
  isEmailVerified: true,
  isSmsVerified: false,
  isOnboarding: false,
  mustOnboard: false,
  hasMarlowAccount: false,
  isFocused: true,
};

test.each<[Partial<SessionFacts>, string | null]>([
  [{ hasAccounts: false }, null],
  [{ isEmailVerified: undefined }, null],
  [{ isFocused: false }, null],
  [{ hasMarlowAccount: true, hasUser: false }, null],
  [{ hasMarlowAccount: true, isEmailVerified: undefined }, null],
  [{ hasMarlowAccount: true, hasAccounts: false }, 'TabNavigator'],
  [{ kycState: 'INFORMATION_REQUIRED', isOnboarding: true }, 'KycFlow'],
  [{ kycState: 'DOCUMENTATION_REQUIRED', isEmailVerified: false }, 'KycDocumentationRequiredFlow'],
  [{ isOnboarding: true, hasMarlowAccount: true, hasAccounts: false }, 'AddInvestorFromExisting'],
  [{ isOnboarding: true, mustOnboard: true }, 'OnboardingFlow'],
  [{ isOnboarding: true, isEmailVerified: false }, 'ContactInformationVerification'],
  [{ isEmailVerified: false, isSmsVerified: true }, 'TabNavigator'],
])('%j leads to %p', (facts, route) => {
  expect(postLoginRoute({ ...ordinary, ...facts })).toBe(route);
});
