import { gql, type TypedDocumentNode } from '@apollo/client';
import { MfaAttemptFragmentDoc } from './fragments';
import type {
  BeginMfaEnrollmentMutation,
  BeginMfaEnrollmentMutationVariables,
  CompleteMfaEnrollmentMutation,
  CompleteMfaEnrollmentMutationVariables,
  MfaStatusQuery,
  MfaStatusQueryVariables,
  ResendMfaMutation,
  ResendMfaMutationVariables,
  UnenrollFromMfaMutation,
  UnenrollFromMfaMutationVariables,
  VerifyMfaAttemptMutation,
  VerifyMfaAttemptMutationVariables,
} from './generated/types';

export const MFA_STATUS: TypedDocumentNode<MfaStatusQuery, MfaStatusQueryVariables> = gql`
  query MfaStatus {
    fetchUserByClient {
      email
      phoneNumber
      mfaEnabled
    }
  }
`;

export const RESEND_MFA: TypedDocumentNode<ResendMfaMutation, ResendMfaMutationVariables> = gql`
  mutation ResendMfa($input: ResendMfaInput!) {
    resendMfa(input: $input) {
      mfaAttempt {
        ...mfaAttempt
      }
      errors {
        detail
        code
        status
      }
    }
  }
  ${MfaAttemptFragmentDoc}
`;

export const VERIFY_MFA_ATTEMPT: TypedDocumentNode<
  VerifyMfaAttemptMutation,
  VerifyMfaAttemptMutationVariables
> = gql`
  mutation VerifyMfaAttempt($input: VerifyMfaAttemptInput!) {
    verifyMfaAttempt(input: $input) {
      success
      jwt {
        jwt
        tokenType
      }
      errors {
        detail
        code
        status
      }
    }
  }
`;

export const BEGIN_MFA_ENROLLMENT: TypedDocumentNode<
  BeginMfaEnrollmentMutation,
  BeginMfaEnrollmentMutationVariables
> = gql`
  mutation BeginMfaEnrollment($input: BeginMfaEnrollmentInput!) {
    beginMfaEnrollment(input: $input) {
      mfaAttempt {
        ...mfaAttempt
      }
      errors {
        detail
        code
        status
      }
    }
  }
  ${MfaAttemptFragmentDoc}
`;

export const COMPLETE_MFA_ENROLLMENT: TypedDocumentNode<
  CompleteMfaEnrollmentMutation,
  CompleteMfaEnrollmentMutationVariables
> = gql`
  mutation CompleteMfaEnrollment($input: CompleteMfaEnrollmentInput!) {
    completeMfaEnrollment(input: $input) {
      user {
        id
        email
      }
      errors {
        detail
        code
        status
      }
    }
  }
`;

export const UNENROLL_FROM_MFA: TypedDocumentNode<
  UnenrollFromMfaMutation,
  UnenrollFromMfaMutationVariables
> = gql`
  mutation UnenrollFromMfa($input: UnenrollFromMfaInput!) {
    unenrollFromMfa(input: $input) {
      mfaAttempt {
        ...mfaAttempt
      }
      errors {
        detail
        code
        status
      }
    }
  }
  ${MfaAttemptFragmentDoc}
`;
