import { useState, type PropsWithChildren } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { KycState } from '@/app/vocabulary';
import type { KYCForm } from './KYCKeys';
import { changedParts, seededForm } from './seededForm';
import { KYCContext } from './useKYC';
import { useZipLookup } from './useZipLookup';

/** Holds what the investor enters during identity verification, in memory only, until sign-out. */
export function KYCProvider({ children }: PropsWithChildren) {
  const { firstName, lastName, phoneNumber, address, kycState, isDwollaBusinessCustomer } =
    useAccounts();
  const [written, setWritten] = useState<Partial<KYCForm>>({});
  const [isBusiness = isDwollaBusinessCustomer, setIsBusiness] = useState<boolean>();
  const [unansweredState, setUnansweredState] = useState<typeof kycState>();
  const [areDocumentsSubmitted, setAreDocumentsSubmitted] = useState(false);
  const [hasDocumentError, setHasDocumentError] = useState(false);

  // Any other state is an answer, and so is this one when it comes back.
  const isAnswerDue = unansweredState !== undefined;
  if (isAnswerDue && kycState !== unansweredState) setUnansweredState(undefined);

  const updateKYCInfo = (fields: Partial<KYCForm>) =>
    setWritten((earlier) => ({ ...earlier, ...fields }));

  // A correction outlives a re-read of the accounts, but not a change of what it corrects.
  const seeded = seededForm({ firstName, lastName, phoneNumber, address });
  const [lastSeeded, setLastSeeded] = useState(seeded);
  const changed = changedParts(lastSeeded, seeded);
  if (Object.keys(changed).length > 0) {
    setLastSeeded(seeded);
    updateKYCInfo(changed);
  }

  const form = { ...seeded, ...written };
  const cityAndState = useZipLookup(form);

  return (
    <KYCContext
      value={{
        ...form,
        ...cityAndState,
        isBusiness,
        setIsBusiness,
        customerNeedsMoreInformation: kycState === KycState.InformationRequired && !isAnswerDue,
        customerDocumentationRequired: kycState === KycState.DocumentationRequired,
        isAnswerDue,
        setIsAnswerDue: (isDue) => setUnansweredState(isDue ? kycState : undefined),
        areDocumentsSubmitted,
        setAreDocumentsSubmitted,
        hasDocumentError,
        setHasDocumentError,
        updateKYCInfo,
      }}
    >
      {children}
    </KYCContext>
  );
}
