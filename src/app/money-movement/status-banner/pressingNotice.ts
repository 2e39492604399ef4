import { Navigation } from '@/app/vocabulary';

interface VerificationFacts {
  kycPending: boolean;
  needsDocuments: boolean;
  needsMoreInformation: boolean;
  isMicroDepositPending: boolean;
  kycBroken: boolean;
}

/** The first thing that keeps the user's identity or bank from being verified. */
export function pressingNotice(facts: VerificationFacts, screen: Navigation | undefined) {
  if (facts.kycPending) return 'kycPending';
  if (facts.needsDocuments) return 'needsDocuments';
  if (facts.needsMoreInformation) return 'needsMoreInformation';
  if (facts.isMicroDepositPending && screen !== Navigation.TransferConfirmation) {
    return 'microDeposits';
  }
  return facts.kycBroken ? 'kycBroken' : null;
}
