import { useState, type PropsWithChildren } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { KycState } from '@/app/vocabulary';
import type { KYCForm } from './KYCKeys';
import { seededForm } from './seededForm';
import { KYCContext } from './useKYC';
import { useZipLookup } from './useZipLookup';

/** Holds what the investor enters during identity verification, in memory only, until sign-out. */
export function KYCProvider({ children }: PropsWithChildren) {
  const { firstName, lastName, phoneNumber, address, kycState, isDwollaBusinessCustomer } =
    useAccounts();
  const [written, setWritten] = useState<Partial<KYCForm>>({});
  const [isBusiness = isDwollaBusinessCustomer, setIsBusiness] = useState<boolean>();
  const [areDocumentsSubmitted, setAreDocumentsSubmitted] = useState(false);
  const [hasDocumentError, setHasDocumentError] = useState(false);

  // What a step wrote lies on top, so that re-reading the accounts cannot undo a correction.
  const form = { ...seededForm({ firstName, lastName, phoneNumber, address }), ...written };
  const cityAndState = useZipLookup(form);

  return (
    <KYCContext
      value={{
        ...form,
        ...cityAndState,
        isBusiness,
        setIsBusiness,
        customerNeedsMoreInformation: kycState === KycState.InformationRequired,
        customerDocumentationRequired: kycState === KycState.DocumentationRequired,
        areDocumentsSubmitted,
        setAreDocumentsSubmitted,
        hasDocumentError,
        setHasDocumentError,
        updateKYCInfo: (fields) => setWritten((earlier) => ({ ...earlier, ...fields })),
      }}
    >
      {children}
    </KYCContext>
  );
}
