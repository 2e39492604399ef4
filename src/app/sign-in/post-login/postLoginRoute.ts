import { KycState, Navigation } from '@/app/vocabulary';

/** What is known of the new session so far. */
export interface SessionFacts {
  hasUser: boolean;
  hasAccounts: boolean;
  uuid: string | null;
  /** Undefined until known; null for a user who has no state. */
  kycState: KycState | null | undefined;
  isEmailVerified: boolean | undefined;
  isSmsVerified: boolean | undefined;
  isOnboarding: boolean;
  mustOnboard: boolean;
  hasMarlowAccount: boolean;
  isFocused: boolean;
}

function canDecide(facts: SessionFacts) {
  if (!facts.hasUser || facts.isEmailVerified === undefined) return false;
  // A legacy Marlow user may have no investor account to wait for.
  if (facts.hasMarlowAccount) return true;

  return (
    facts.hasAccounts && Boolean(facts.uuid) && facts.kycState !== undefined && facts.isFocused
  );
}

/** Where the user must go first, or null while that cannot be told yet. */
export function postLoginRoute(facts: SessionFacts) {
  if (!canDecide(facts)) return null;

  if (facts.kycState === KycState.InformationRequired) return Navigation.KycFlow;
  if (facts.kycState === KycState.DocumentationRequired) {
    return Navigation.KycDocumentationRequiredFlow;
  }
  if (facts.isOnboarding && !facts.hasAccounts) return Navigation.AddInvestorFromExisting;
  if (!facts.isEmailVerified && !facts.isSmsVerified) {
    return Navigation.ContactInformationVerification;
  }
  return facts.mustOnboard ? Navigation.OnboardingFlow : Navigation.TabNavigator;
}

export type PostLoginRoute = NonNullable<ReturnType<typeof postLoginRoute>>;
