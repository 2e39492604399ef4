/*
 * Holds the operations that update a Dwolla customer, obtain an upload URL and register a
 * verification document, where both mutations report failures in an `errors` field of their
 * payload.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  PresignedUploadUrlQuery,
  PresignedUploadUrlQueryVariables,
  UpdateDwollaCustomerMutation,
  UpdateDwollaCustomerMutationVariables,
  UploadVerificationDocumentMutation,
  UploadVerificationDocumentMutationVariables,
} from './generated/types';

/**
 * A request can succeed at the GraphQL level and still carry `errors`, so read them before using
 * `dwollaCustomer`.
 */
export const UPDATE_DWOLLA_CUSTOMER: TypedDocumentNode<
  UpdateDwollaCustomerMutation,
  UpdateDwollaCustomerMutationVariables
> = gql`
  mutation UpdateDwollaCustomer($input: UpdateDwollaCustomerInput!) {
    updateDwollaCustomer(input: $input) {
      dwollaCustomer {
        firstName
        lastName
        verified
        type
      }
      errors {
        code
        detail
        status
      }
    }
  }
`;

/**
 * As a query, its result is cached per `$mimeType` by default; a caller needing a fresh URL must
 * choose a network fetch policy.
 */
export const PRESIGNED_UPLOAD_URL: TypedDocumentNode<
  PresignedUploadUrlQuery,
  PresignedUploadUrlQueryVariables
> = gql`
  query PresignedUploadUrl($mimeType: String!) {
    presignedUploadUrl(mimeType: $mimeType)
  }
`;

/**
 * Its errors select `pointer` but no `code`, unlike those of UPDATE_DWOLLA_CUSTOMER.
 */
export const UPLOAD_VERIFICATION_DOCUMENT: TypedDocumentNode<
  UploadVerificationDocumentMutation,
  UploadVerificationDocumentMutationVariables
> = gql`
  mutation UploadVerificationDocument($input: UploadVerificationDocumentInput!) {
    uploadVerificationDocument(input: $input) {
      hostedDocument {
        bucket
        key
      }
      errors {
        detail
        pointer
        status
      }
    }
  }
`;
