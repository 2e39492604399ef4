import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CreateTaxPayerMutation,
  CreateTaxPayerMutationVariables,
  RequestPdfDownloadLinkMutation,
  RequestPdfDownloadLinkMutationVariables,
  TaxDocumentsQuery,
  TaxDocumentsQueryVariables,
  TaxPayerQuery,
  TaxPayerQueryVariables,
  UpdateTaxPayerMutation,
  UpdateTaxPayerMutationVariables,
} from './generated/types';

const TaxPayerFragmentDoc = gql`
  fragment taxPayer on TaxPayer {
    account {
      id
    }
    address1
    address2
    businessAccount
    city
    country
    createdAt
    earnedInterestCentsForTaxYear
    firstName
    id
    lastName
    middleName
    state
    updatedAt
    zipcode
    obfuscatedSsn
    obfuscatedEin
    businessName
  }
`;

export const TAX_PAYER: TypedDocumentNode<TaxPayerQuery, TaxPayerQueryVariables> = gql`
  query TaxPayer($accountSecureId: String!) {
    taxPayer(accountSecureId: $accountSecureId) {
      ...taxPayer
    }
  }
  ${TaxPayerFragmentDoc}
`;

export const CREATE_TAX_PAYER: TypedDocumentNode<
  CreateTaxPayerMutation,
  CreateTaxPayerMutationVariables
> = gql`
  mutation CreateTaxPayer($input: CreateTaxPayerInput!) {
    createTaxPayer(input: $input) {
      taxPayer {
        ...taxPayer
      }
      errors {
        status
        detail
        code
      }
    }
  }
  ${TaxPayerFragmentDoc}
`;

export const UPDATE_TAX_PAYER: TypedDocumentNode<
  UpdateTaxPayerMutation,
  UpdateTaxPayerMutationVariables
> = gql`
  mutation UpdateTaxPayer($input: UpdateTaxPayerInput!) {
    updateTaxPayer(input: $input) {
      taxPayer {
        ...taxPayer
      }
      errors {
        status
        detail
        code
      }
    }
  }
  ${TaxPayerFragmentDoc}
`;

export const TAX_DOCUMENTS: TypedDocumentNode<TaxDocumentsQuery, TaxDocumentsQueryVariables> = gql`
  query TaxDocuments {
    pdfDocuments(
      options: { pdfDocumentFilters: { type: [PDF_TAX_FORM, ON_DEMAND_TAX_SNAPSHOT] } }
    ) {
      pdfDocuments {
        type
        id
        name
        ... on PdfTaxForm {
          maybeTaxYear: taxYear
        }
        ... on OnDemandTaxSnapshot {
          taxYear
        }
        account {
          nickname
          id
        }
      }
    }
  }
`;

export const REQUEST_PDF_DOWNLOAD_LINK: TypedDocumentNode<
  RequestPdfDownloadLinkMutation,
  RequestPdfDownloadLinkMutationVariables
> = gql`
  mutation RequestPdfDownloadLink($input: RequestPdfDownloadLinkInput!) {
    requestPdfDownloadLink(input: $input) {
      errors {
        status
        code
        detail
      }
    }
  }
`;
