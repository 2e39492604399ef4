import { FindOrCreateOrphanedContactInformationVerificationDocument } from '@/app/api/generated/operations';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { useFailures } from '@/app/frame/requests/useFailures';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { ErrorCode, Navigation, type ContactInformationTypeName } from '@/app/vocabulary';

const SCREEN = Navigation.ContactInformationVerification;

interface Contact {
  contactInformation: string;
  contactInformationType: ContactInformationTypeName;
  secureId?: string;
  secureToken?: string;
}

/** Has a code sent to a contact that belongs to no user yet. */
export function useFindOrCreateOrphanedContactInformationVerification() {
  const failures = useFailures({ screen: SCREEN });
  const { mutate, loading } = useRecaptchaMutation(
    FindOrCreateOrphanedContactInformationVerificationDocument,
    { screen: SCREEN, report: 'none' },
  );

  // A mistyped contact is the one failure that is not worth a report.
  function report(thrown: unknown, { contactInformation }: Contact) {
    const failure = asRequestFailure(thrown);
    if (failure.codes.includes(ErrorCode.ValidationsFailed)) return failure;
    return failure.kind === 'refused'
      ? failures.refused(failure.errors, failure.payload, { contactInformation })
      : failures.unanswered(failure.cause);
  }

  async function findOrCreateOrphanedContactInformationVerification(contact: Contact) {
    const { contactInformationVerification } = await mutate({ input: contact }).catch(
      (thrown: unknown) => Promise.reject(report(thrown, contact)),
    );
    if (!contactInformationVerification) {
      throw failures.generic('noPayload', 'contactInformationVerification is null');
    }
    return contactInformationVerification;
  }

  return { findOrCreateOrphanedContactInformationVerification, loading };
}
