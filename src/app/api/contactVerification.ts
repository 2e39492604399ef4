import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CompleteEmailVerificationMutation,
  CompleteEmailVerificationMutationVariables,
  CompleteSmsVerificationMutation,
  CompleteSmsVerificationMutationVariables,
  ContactInformationVerifiedQuery,
  ContactInformationVerifiedQueryVariables,
  FindOrCreateOrphanedContactInformationVerificationMutation,
  FindOrCreateOrphanedContactInformationVerificationMutationVariables,
  InitiateEmailVerificationMutation,
  InitiateEmailVerificationMutationVariables,
  InitiateSmsVerificationMutation,
  InitiateSmsVerificationMutationVariables,
  ResendSmsVerificationMutation,
  ResendSmsVerificationMutationVariables,
  V2ResendEmailVerificationMutation,
  V2ResendEmailVerificationMutationVariables,
  VerifyEmailMutation,
  VerifyEmailMutationVariables,
} from './generated/types';

export const CONTACT_INFORMATION_VERIFIED: TypedDocumentNode<
  ContactInformationVerifiedQuery,
  ContactInformationVerifiedQueryVariables
> = gql`
  query ContactInformationVerified {
    fetchUserByClient {
      emailVerified
      smsVerified
    }
  }
`;

export const FIND_OR_CREATE_ORPHANED_CONTACT_INFORMATION_VERIFICATION: TypedDocumentNode<
  FindOrCreateOrphanedContactInformationVerificationMutation,
  FindOrCreateOrphanedContactInformationVerificationMutationVariables
> = gql`
  mutation FindOrCreateOrphanedContactInformationVerification(
    $input: FindOrCreateOrphanedContactInformationVerificationInput!
  ) {
    findOrCreateOrphanedContactInformationVerification(input: $input) {
      contactInformationVerification {
        type
        value
        secureId
        secureToken
        verified
      }
      errors {
        code
        status
        detail
      }
    }
  }
`;

export const INITIATE_EMAIL_VERIFICATION: TypedDocumentNode<
  InitiateEmailVerificationMutation,
  InitiateEmailVerificationMutationVariables
> = gql`
  mutation InitiateEmailVerification($input: InitiateEmailVerificationInput!) {
    initiateEmailVerification(input: $input) {
      emailVerification {
        secureId
        secureToken
        type
        value
        verified
      }
      errors {
        code
        detail
        status
      }
    }
  }
`;

export const INITIATE_SMS_VERIFICATION: TypedDocumentNode<
  InitiateSmsVerificationMutation,
  InitiateSmsVerificationMutationVariables
> = gql`
  mutation InitiateSmsVerification($input: InitiateSmsVerificationInput!) {
    initiateSmsVerification(input: $input) {
      smsVerification {
        secureId
        secureToken
      }
      errors {
        code
        detail
        status
      }
    }
  }
`;

export const RESEND_VERIFICATION_EMAIL: TypedDocumentNode<
  V2ResendEmailVerificationMutation,
  V2ResendEmailVerificationMutationVariables
> = gql`
  mutation V2ResendEmailVerification($input: V2ResendEmailVerificationInput!) {
    v2ResendEmailVerification(input: $input) {
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const RESEND_SMS_VERIFICATION: TypedDocumentNode<
  ResendSmsVerificationMutation,
  ResendSmsVerificationMutationVariables
> = gql`
  mutation ResendSmsVerification($input: ResendSmsVerificationInput!) {
    resendSmsVerification(input: $input) {
      errors {
        code
        detail
        status
      }
    }
  }
`;

export const COMPLETE_EMAIL_VERIFICATION: TypedDocumentNode<
  CompleteEmailVerificationMutation,
  CompleteEmailVerificationMutationVariables
> = gql`
  mutation CompleteEmailVerification($input: CompleteEmailVerificationInput!) {
    completeEmailVerification(input: $input) {
      errors {
        code
        detail
        status
      }
    }
  }
`;

export const COMPLETE_SMS_VERIFICATION: TypedDocumentNode<
  CompleteSmsVerificationMutation,
  CompleteSmsVerificationMutationVariables
> = gql`
  mutation CompleteSmsVerification($input: CompleteSmsVerificationInput!) {
    completeSmsVerification(input: $input) {
      errors {
        code
        detail
        status
      }
    }
  }
`;

// No screen sends this.
export const VERIFY_EMAIL: TypedDocumentNode<VerifyEmailMutation, VerifyEmailMutationVariables> =
  gql`
    mutation VerifyEmail($input: VerifyEmailInput!) {
      verifyEmail(input: $input) {
        emailVerificationId
        errors {
          status
          code
          detail
        }
      }
    }
  `;
