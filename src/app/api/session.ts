import { gql, type TypedDocumentNode } from '@apollo/client';
import { MfaAttemptFragmentDoc } from './fragments';
import type {
  IssueApiConsumerJwtMutation,
  IssueApiConsumerJwtMutationVariables,
  IssueEmployeeJwtMutation,
  IssueEmployeeJwtMutationVariables,
  IssueUserGhostJwtMutation,
  IssueUserGhostJwtMutationVariables,
  IssueUserJwtMutation,
  IssueUserJwtMutationVariables,
  RegisterSignatureAuthenticationKeyMutation,
  RegisterSignatureAuthenticationKeyMutationVariables,
} from './generated/types';

const UserRegistrationFragmentDoc = gql`
  fragment userRegistration on UserRegistration {
    accredited
    countryIsoCode
    email
    entityType
    firstName
    lastName
    phoneNumberE164
    referralSessionId
    secureId
    zipCode
    emailVerified
    smsVerified
  }
`;

export const ISSUE_API_CONSUMER_JWT: TypedDocumentNode<
  IssueApiConsumerJwtMutation,
  IssueApiConsumerJwtMutationVariables
> = gql`
  mutation IssueApiConsumerJwt($input: IssueApiConsumerJwtInput!) {
    issueApiConsumerJwt(input: $input) {
      jwt {
        jwt
        tokenType
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const ISSUE_USER_JWT: TypedDocumentNode<
  IssueUserJwtMutation,
  IssueUserJwtMutationVariables
> = gql`
  mutation IssueUserJwt($input: IssueUserJwtInput!) {
    issueUserJwt(input: $input) {
      jwt {
        jwt
        tokenType
      }
      errors {
        status
        detail
        code
      }
      mfaAttempt {
        ...mfaAttempt
      }
      userRegistration {
        ...userRegistration
      }
      userRegistrationSecureToken
    }
  }
  ${MfaAttemptFragmentDoc}
  ${UserRegistrationFragmentDoc}
`;

export const ISSUE_EMPLOYEE_JWT: TypedDocumentNode<
  IssueEmployeeJwtMutation,
  IssueEmployeeJwtMutationVariables
> = gql`
  mutation IssueEmployeeJwt($input: IssueEmployeeJwtInput!) {
    issueEmployeeJwt(input: $input) {
      jwt {
        jwt
        tokenType
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

// The sender authorizes this one itself, with the token that `IssueEmployeeJwt` answered.
export const ISSUE_USER_GHOST_JWT: TypedDocumentNode<
  IssueUserGhostJwtMutation,
  IssueUserGhostJwtMutationVariables
> = gql`
  mutation IssueUserGhostJwt($input: IssueUserGhostJwtInput!) {
    issueUserGhostJwt(input: $input) {
      jwt {
        jwt
        tokenType
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const REGISTER_SIGNATURE_AUTHENTICATION_KEY: TypedDocumentNode<
  RegisterSignatureAuthenticationKeyMutation,
  RegisterSignatureAuthenticationKeyMutationVariables
> = gql`
  mutation RegisterSignatureAuthenticationKey($input: RegisterSignatureAuthenticationKeyInput!) {
    registerSignatureAuthenticationKey(input: $input) {
      errors {
        status
        code
        detail
      }
    }
  }
`;
