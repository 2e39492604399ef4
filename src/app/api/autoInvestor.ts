import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AutoInvestorAccountConfigQuery,
  AutoInvestorAccountConfigQueryVariables,
  AutoInvestorAccountRunCollectionQuery,
  AutoInvestorAccountRunCollectionQueryVariables,
  CancelAutoInvestorAccountRunMutation,
  CancelAutoInvestorAccountRunMutationVariables,
  GetAvailableAq3LoanCountQuery,
  GetAvailableAq3LoanCountQueryVariables,
  GetTermsAndConditionsAcceptancesQuery,
  GetTermsAndConditionsAcceptancesQueryVariables,
  RecordTermsAndConditionsAcceptanceMutation,
  RecordTermsAndConditionsAcceptanceMutationVariables,
  SetAutoInvestorAccountConfigMutation,
  SetAutoInvestorAccountConfigMutationVariables,
} from './generated/types';

export const AUTO_INVESTOR_ACCOUNT_CONFIG: TypedDocumentNode<
  AutoInvestorAccountConfigQuery,
  AutoInvestorAccountConfigQueryVariables
> = gql`
  query AutoInvestorAccountConfig($accountSecureId: String!) {
    autoInvestorAccountConfig(accountSecureId: $accountSecureId) {
      cashTarget
      paused
      strategy
      adminPauseReason
    }
  }
`;

export const SET_AUTO_INVESTOR_ACCOUNT_CONFIG: TypedDocumentNode<
  SetAutoInvestorAccountConfigMutation,
  SetAutoInvestorAccountConfigMutationVariables
> = gql`
  mutation SetAutoInvestorAccountConfig($input: SetAutoInvestorAccountConfigInput!) {
    setAutoInvestorAccountConfig(input: $input) {
      accountConfig {
        cashTarget
        paused
        strategy
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const AUTO_INVESTOR_ACCOUNT_RUN_COLLECTION: TypedDocumentNode<
  AutoInvestorAccountRunCollectionQuery,
  AutoInvestorAccountRunCollectionQueryVariables
> = gql`
  query AutoInvestorAccountRunCollection(
    $accountId: ID!
    $pageNumber: Int!
    $resultsPerPage: Int!
  ) {
    autoInvestorAccountRunCollection(
      accountId: $accountId
      pagination: { resultsPerPage: $resultsPerPage, pageNumber: $pageNumber }
    ) {
      autoInvestorAccountRuns {
        cancellable
        createdAt
        id
        purchaseOrder {
          amountCents
          id
          investments {
            purchaseAmountCents
            securityId
            securityName
            security {
              id
            }
          }
        }
      }
      paginationMetadata {
        count
        pageNumber
        totalCount
        totalPageCount
      }
    }
  }
`;

export const CANCEL_AUTO_INVESTOR_ACCOUNT_RUN: TypedDocumentNode<
  CancelAutoInvestorAccountRunMutation,
  CancelAutoInvestorAccountRunMutationVariables
> = gql`
  mutation CancelAutoInvestorAccountRun($input: CancelAutoInvestorAccountRunInput!) {
    cancelAutoInvestorAccountRun(input: $input) {
      autoInvestorAccountRun {
        id
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const GET_TERMS_AND_CONDITIONS_ACCEPTANCES: TypedDocumentNode<
  GetTermsAndConditionsAcceptancesQuery,
  GetTermsAndConditionsAcceptancesQueryVariables
> = gql`
  query GetTermsAndConditionsAcceptances($accountSecureId: ID, $termsType: [TermsAndConditions!]!) {
    termsAndConditionsAcceptances(accountSecureId: $accountSecureId, termsType: $termsType) {
      id
      acceptedAt
      userId
      accountSecureId
      createdAt
      updatedAt
      termsAndConditions
    }
  }
`;

// No screen sends this: the Corbel terms are accepted through `AcceptCorbelParticipation`.
export const RECORD_TERMS_AND_CONDITIONS_ACCEPTANCE: TypedDocumentNode<
  RecordTermsAndConditionsAcceptanceMutation,
  RecordTermsAndConditionsAcceptanceMutationVariables
> = gql`
  mutation RecordTermsAndConditionsAcceptance($input: RecordTermsAndConditionsAcceptanceInput!) {
    recordTermsAndConditionsAcceptance(input: $input) {
      termsAndConditionsAcceptance {
        id
        acceptedAt
        userId
        accountSecureId
        createdAt
        updatedAt
        termsAndConditions
      }
      errors {
        status
        code
        detail
      }
    }
  }
`;

// No screen sends this.
export const GET_AVAILABLE_AQ3_LOAN_COUNT: TypedDocumentNode<
  GetAvailableAq3LoanCountQuery,
  GetAvailableAq3LoanCountQueryVariables
> = gql`
  query GetAvailableAq3LoanCount {
    investorAutoAvailableLroCount
  }
`;
