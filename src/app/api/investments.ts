/*
 * Covers buying, listing and cancelling investments, including previews and scheduling of
 * predefined strategies. The mutations take a single `$input` and select `errors` in the payload,
 * so a caller has to check that field even when the request itself succeeds. Result types are
 * named after the operation, not the constant: PLACE_PURCHASE_ORDER yields
 * PurchaseInvestmentsMutation, and renaming an operation means changing its types and its entry in
 * documents.ts too.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CancelInvestmentMutation,
  CancelInvestmentMutationVariables,
  DailyInvestmentGroupCollectionQuery,
  DailyInvestmentGroupCollectionQueryVariables,
  GetAccountPreviousInvestmentsQuery,
  GetAccountPreviousInvestmentsQueryVariables,
  PredefinedInvestmentStrategyQuery,
  PredefinedInvestmentStrategyQueryVariables,
  PurchaseInvestmentsMutation,
  PurchaseInvestmentsMutationVariables,
  SchedulePredefinedInvestmentStrategyMutation,
  SchedulePredefinedInvestmentStrategyMutationVariables,
} from './generated/types';

/**
 * `$amountCents` is a GraphQL Int, which is 32-bit: the largest value is 2147483647 cents, or
 * 21,474,836.47, and a larger one is rejected. Being a query, it only asks which loans each
 * strategy would pick and for how much.
 */
export const PREDEFINED_INVESTMENT_STRATEGY: TypedDocumentNode<
  PredefinedInvestmentStrategyQuery,
  PredefinedInvestmentStrategyQueryVariables
> = gql`
  query PredefinedInvestmentStrategy($accountSecureId: ID!, $amountCents: Int!) {
    predefinedInvestmentStrategies(accountSecureId: $accountSecureId, amountCents: $amountCents) {
      name
      filters {
        grades
        skinInTheGameScoreMin
        skinInTheGameScoreMax
        borrowerExperienceScoreMax
        borrowerExperienceScoreMin
        loanToValueScoreMax
        loanToValueScoreMin
      }
      pickedLoans {
        investingAmountCents
        loan {
          id
          amountMaxInvestmentCents
          amountRemainingCents
          rating
          rate
          name
          coverImageUrl
          descriptiveTitle
          remainingTermMonths
          paymentType
          investorsCount
          totalAmountCents
          valuationValue
          valuationAbbrev
          address {
            address1
            city
            state
            zipcode
          }
        }
      }
    }
  }
`;

/**
 * Selects the state of the schedule and of each funds transfer separately, since one schedule can
 * have several transfers.
 */
export const SCHEDULE_PREDEFINED_INVESTMENT_STRATEGY: TypedDocumentNode<
  SchedulePredefinedInvestmentStrategyMutation,
  SchedulePredefinedInvestmentStrategyMutationVariables
> = gql`
  mutation SchedulePredefinedInvestmentStrategy(
    $input: SchedulePredefinedInvestmentStrategyInput!
  ) {
    schedulePredefinedInvestmentStrategy(input: $input) {
      scheduledPredefinedInvestmentStrategy {
        id
        state
        strategy
        fundsTransfers {
          id
          state
        }
      }
      errors {
        code
        status
        detail
      }
    }
  }
`;

/**
 * Unlike the other mutations here, the payload itself has the `id` and `children`, with no
 * wrapping object beside `errors`.
 */
export const PLACE_PURCHASE_ORDER: TypedDocumentNode<
  PurchaseInvestmentsMutation,
  PurchaseInvestmentsMutationVariables
> = gql`
  mutation PurchaseInvestments($input: PlacePurchaseOrderInput!) {
    placePurchaseOrder(input: $input) {
      id
      children {
        id
        amountCents
        security {
          id
          rate
        }
      }
      errors {
        detail
        status
        code
      }
    }
  }
`;

/**
 * Pages by number, not by cursor; `totalPageCount` tells the caller where to stop. Each page has
 * its own variables and so its own result, grouped by investment date.
 */
export const DAILY_INVESTMENT_GROUP_COLLECTION: TypedDocumentNode<
  DailyInvestmentGroupCollectionQuery,
  DailyInvestmentGroupCollectionQueryVariables
> = gql`
  query DailyInvestmentGroupCollection(
    $accountSecureId: ID!
    $pageNumber: Int!
    $resultsPerPage: Int!
    $securityTypes: [SecurityTypeName!]
    $securitySubtypes: [SecuritySubtypeName!]
  ) {
    dailyInvestmentGroupCollection(
      accountSecureId: $accountSecureId
      pagination: { resultsPerPage: $resultsPerPage, pageNumber: $pageNumber }
      securityTypes: $securityTypes
      securitySubtypes: $securitySubtypes
    ) {
      dailyInvestmentGroups {
        investmentDate
        totalPurchaseAmountCents
        investments {
          id
          cancellable
          purchasedAt
          purchaseAmountCents
          security {
            id
            name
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

/**
 * Returns only the `id`, so Apollo's cache learns nothing new about the investment. Lists and
 * totals already loaded by DAILY_INVESTMENT_GROUP_COLLECTION stay as they were until the caller
 * refetches or updates them.
 */
export const CANCEL_INVESTMENT: TypedDocumentNode<
  CancelInvestmentMutation,
  CancelInvestmentMutationVariables
> = gql`
  mutation CancelInvestment($input: CancelInvestmentInput!) {
    cancelInvestment(input: $input) {
      investment {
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

// No screen sends this.
export const PREVIOUS_INVESTMENTS: TypedDocumentNode<
  GetAccountPreviousInvestmentsQuery,
  GetAccountPreviousInvestmentsQueryVariables
> = gql`
  query GetAccountPreviousInvestments(
    $accountId: [ID!]
    $loanId: [ID!]
    $state: [InvestmentState!]
  ) {
    investments(accountId: $accountId, loanId: $loanId, state: $state) {
      securityId
    }
  }
`;
