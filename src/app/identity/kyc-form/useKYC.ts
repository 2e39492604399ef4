import { createContext, use } from 'react';
import type { KYCForm } from './KYCKeys';

interface KYCContextValue extends KYCForm {
  isBusiness: boolean;
  /** Notes a change of type that the backend has taken, but the accounts do not show yet. */
  setIsBusiness: (isBusiness: boolean) => void;
  customerNeedsMoreInformation: boolean;
  customerDocumentationRequired: boolean;
  /** The KYC state is still the one that the last submission met, and so no answer to it. */
  isAnswerDue: boolean;
  /** Whether the backend may have taken the last submission. */
  setIsAnswerDue: (isDue: boolean) => void;
  /** A document has been uploaded since sign-in. */
  areDocumentsSubmitted: boolean;
  setAreDocumentsSubmitted: (submitted: boolean) => void;
  /** Documents were asked for again after an upload. */
  hasDocumentError: boolean;
  setHasDocumentError: (hasError: boolean) => void;
  /** Replaces the given fields, with an empty text too, and keeps the others. */
  updateKYCInfo: (fields: Partial<KYCForm>) => void;
}

export const KYCContext = createContext<KYCContextValue | null>(null);

export function useKYC() {
  const kyc = use(KYCContext);
  if (!kyc) throw new Error('useKYC must be used within an KYCProvider');
  return kyc;
}
