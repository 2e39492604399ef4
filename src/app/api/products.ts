import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AcceptCorbelParticipationMutation,
  AcceptCorbelParticipationMutationVariables,
  AvailableReitQuery,
  AvailableReitQueryVariables,
  DailyCorbelDisbursementGroupCollectionQuery,
  DailyCorbelDisbursementGroupCollectionQueryVariables,
  JuniperIndexQuery,
  JuniperIndexQueryVariables,
} from './generated/types';

export const AVAILABLE_REIT: TypedDocumentNode<AvailableReitQuery, AvailableReitQueryVariables> =
  gql`
    query AvailableReit($accountSecureId: ID!) {
      corbelPortfolioV2: securityOfferings(types: [REIT]) {
        ... on Reit {
          totalLoanCount
          rateRange {
            min
            max
          }
          termMonths
          disbursementType
          amountInvestedCents
          weightedLoanAverages {
            rate
            term
            ltv
          }
          imageUrl
        }
        amountMaxInvestmentCents
        amountRemainingCents
        descriptiveTitle
        externalCloseOn
        securityAgreementUrl
        id
        investmentPurchaseMetadata(accountSecureId: $accountSecureId) {
          maximumInvestmentAmountCents
          minimumInvestmentAmountCents
          moneyAtWorkCents
        }
        investorsCount
        name
        securityPurchaseConfiguration {
          unitPriceCents
          minUnitsPerAccount
        }
        externalPartners {
          id
        }
      }
    }
  `;

export const JUNIPER_INDEX_QUERY: TypedDocumentNode<JuniperIndexQuery, JuniperIndexQueryVariables> =
  gql`
    query juniperIndex($accountSecureId: ID!, $pageNumber: Int!, $resultsPerPage: Int!) {
      juniperIndex {
        __typename
        disbursementType
        id
        imageUrl
        investmentPurchaseMetadata(accountSecureId: $accountSecureId) {
          minimumInvestmentAmountCents
          maximumInvestmentAmountCents
          moneyAtWorkCents
        }
        investments(accountSecureIds: [$accountSecureId]) {
          id
          automaticReinvestment
          cancellable
          state
          purchaseAmountCents
          purchasedAt
          repayments {
            paidAt
            returnOfCapitalCents
            totalAmountPaidCents
          }
        }
        investmentCollection(
          accountSecureIds: [$accountSecureId]
          pagination: { resultsPerPage: $resultsPerPage, pageNumber: $pageNumber }
        ) {
          investments {
            id
            automaticReinvestment
            cancellable
            state
            purchaseAmountCents
            purchasedAt
            repayments {
              paidAt
              returnOfCapitalCents
              totalAmountPaidCents
            }
          }
          paginationMetadata {
            count
            pageNumber
            totalCount
            totalPageCount
          }
        }
        isLive
        name
        nextDisbursementDate
        nextLoansReleaseDate
        rateRange {
          min
          max
        }
        loanToCostRange {
          min
          max
        }
        targetReturn
        totalAmountInvestedCents
        totalLoanCount
        totalInvestorCount
        securityPurchaseConfiguration {
          minUnitsPerAccount
          unitPriceCents
        }
        weightedLoanAverages {
          rate
          term
          ltv
          skinInTheGamePercentage
        }
      }
    }
  `;

// These totals are dollars, not cents.
export const DAILY_CORBEL_DISBURSEMENT_GROUP_COLLECTION: TypedDocumentNode<
  DailyCorbelDisbursementGroupCollectionQuery,
  DailyCorbelDisbursementGroupCollectionQueryVariables
> = gql`
  query DailyCorbelDisbursementGroupCollection(
    $accountSecureId: ID!
    $pageNumber: Int!
    $resultsPerPage: Int!
  ) {
    dailyCorbelDisbursementGroupCollection(
      accountSecureId: $accountSecureId
      pagination: { resultsPerPage: $resultsPerPage, pageNumber: $pageNumber }
    ) {
      dailyCorbelDisbursementGroups {
        disbursementDate
        totalReturnAmount
        totalReturnOfCapitalAmount
        totalGrossReturnOfCapitalAmount
        totalRealizedReturnAmount
        totalGrossRealizedReturnAmount
        totalFeesAmount
      }
      paginationMetadata {
        count
        totalCount
        pageNumber
        totalPageCount
      }
    }
  }
`;

export const ACCEPT_CORBEL_PARTICIPATION: TypedDocumentNode<
  AcceptCorbelParticipationMutation,
  AcceptCorbelParticipationMutationVariables
> = gql`
  mutation AcceptCorbelParticipation($input: AcceptCorbelParticipationInput!) {
    acceptCorbelParticipation(input: $input) {
      termsAndConditionsAcceptance {
        id
        acceptedAt
        userId
        accountSecureId
        createdAt
        updatedAt
        termsAndConditions
      }
      accountConfig {
        id
        cashTarget
        paused
        strategy
        secureId
      }
      errors {
        status
        code
        detail
      }
    }
  }
`;
