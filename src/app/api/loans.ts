/*
 * Reads loans in three ways: one security by id, the loans an account has invested in, and the
 * current loan offerings. The first two share one large fragment for the real estate details,
 * while the offerings query writes out its own selection, so a field added to the fragment doesn't
 * appear there. In all three, fields that belong only to real estate loans sit under a
 * `RealEstateLoan` type condition, and the fields outside it are asked for whatever the concrete
 * type is.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AvailableLoansQuery,
  AvailableLoansQueryVariables,
  ExistingLoansQuery,
  ExistingLoansQueryVariables,
  SingleLroQuery,
  SingleLroQueryVariables,
} from './generated/types';

/**
 * Leaves out the loan's own `id` and its investment amounts, because the operations select those
 * outside the type condition, where other security types get them too. A new operation that
 * spreads this must therefore select `id` itself, or Apollo can't store the loan as a shared entry
 * under its default keys. `borrowerEntities` and `principals` select no `id` either, so they are
 * cached inside their loan. Each addition here is paid for per loan: LRO_PAGE with `$first` at 20
 * can fetch the whole selection 20 times in one response.
 */
const RealEstateLoanFragmentDoc = gql`
  fragment realEstateLoan on RealEstateLoan {
    address {
      address1
      city
      state
      zipcode
      id
    }
    actualMaturityDate
    borrowerEntities {
      name
      dateOfFormation
      totalInventoryValueCents
      totalDebtCents
      unsoldUnitsCount
      agedUnsoldUnitsCount
      completedProjectsCount
      revenueCents
      grossMarginPercentage
    }
    daysBeforeClosing
    borrowerEquityCents
    amountWithDrawOffsetsCents
    afterRepairValueCents
    purchasePriceCents
    coverImageUrl
    description
    descriptiveTitle
    funded
    goLiveAt
    fundsPostedAt
    investorUpdates {
      id
      html
      lastUpdatedAt
    }
    loanToArvScore
    loanToValueScore
    loanToArvPercentage
    loanToValuePercentage
    loanToProjectCostsPercentage
    name
    paymentType
    principals {
      firstName
      lastName
      strategicFocus
      fundedOrRepaidLoansCount
      repaidLoansCount
      repaymentPercentage
      annuallyCompletedProjectsAverageCount
      averageProjectSalesPriceCents
      averageProjectsDurationMonths
      averageProjectCostCents
    }
    projectedTermMonths
    propertyPhotos {
      id
      url
      fileType
    }
    propertyPurchasedOn
    purpose
    rate
    rating
    remainingTermMonths
    riskFactors
    securityPosition
    slug
    state
    summary
    valuationAbbrev
    valuationLtv
    valuationValue
    valuationLabel
  }
`;

/**
 * The field can return more than one kind of security, so only the `id`, the three amounts and
 * `__typename` can be relied on for each of them. The rest arrives only when `__typename` is
 * RealEstateLoan; check it before reading fields such as `address` or `rate`, which are otherwise
 * absent from the result. `$id` is required, so a caller that doesn't have one yet must hold the
 * query back.
 */
export const SINGLE_LRO: TypedDocumentNode<SingleLroQuery, SingleLroQueryVariables> = gql`
  query SingleLro($id: ID!) {
    securityV2(id: $id) {
      id
      amountMaxInvestmentCents
      amountInvestedCents
      amountRemainingCents
      __typename
      ... on RealEstateLoan {
        ...realEstateLoan
      }
    }
  }
  ${RealEstateLoanFragmentDoc}
`;

// No screen sends this.
export const LRO_PAGE: TypedDocumentNode<ExistingLoansQuery, ExistingLoansQueryVariables> = gql`
  query ExistingLoans(
    $id: ID!
    $before: String
    $after: String
    $first: Int
    $last: Int
    $sort: SecuritySortAttributes
  ) {
    account(id: $id) {
      id
      investedLoans(
        scope: COMMITTED_AND_OPEN
        after: $after
        before: $before
        first: $first
        last: $last
        sort: $sort
      ) {
        nodes {
          id
          amountMaxInvestmentCents
          amountInvestedCents
          amountRemainingCents
          __typename
          ... on RealEstateLoan {
            ...realEstateLoan
          }
        }
        totalCount
        pageInfo {
          hasNextPage
          hasPreviousPage
          endCursor
          startCursor
        }
      }
    }
  }
  ${RealEstateLoanFragmentDoc}
`;

// No screen sends this.
export const AVAILABLE_LOANS: TypedDocumentNode<AvailableLoansQuery, AvailableLoansQueryVariables> =
  gql`
    query AvailableLoans {
      securityOfferings(types: [LOAN]) {
        amountMaxInvestmentCents
        amountRemainingCents
        goLiveAt
        cap
        externalCloseOn
        investorUpdates {
          id
          html
          lastUpdatedAt
        }
        securityPurchaseConfiguration {
          unitPriceCents
          minUnitsPerAccount
        }
        ... on RealEstateLoan {
          sourceOfValuationReport
          secBatchDisclosure
          regA
          riskFactors
          address {
            address1
            city
            state
            zipcode
          }
          marketingCategory {
            id
            categoryActive
            categoryDisplayTitle
            categoryTitle
            categoryWeight
            categoryDescription
          }
          coverImageUrl
          remainingTermMonths
          totalAmountCents
          borrowerExperienceScore
          descriptiveTitle
          id
          investorsCount
          loanToValueScore
          qualityOfValuationReportScore
          borrowerCommitmentScore
          locationScore
          name
          paymentType
          propertyPhotos {
            url
          }
          purpose
          rate
          rating
          skinInTheGameScore
          slug
          summary
          valuationAbbrev
          valuationLabel
          valuationValue
          borrowerEquityCents
          amountWithDrawOffsetsCents
          juniorLienAmountCents
          seniorLienAmountCents
          afterRepairValueCents
          purchasePriceCents
          propertyPurchasedOn
          loanToValuePercentage
          loanToProjectCostsPercentage
          repaymentPosition
          securityPosition
          projectedTermMonths
          loanToArvPercentage
          daysBeforeClosing
          borrowerEntities {
            name
            dateOfFormation
            totalInventoryValueCents
            totalDebtCents
            unsoldUnitsCount
            agedUnsoldUnitsCount
            completedProjectsCount
            revenueCents
            grossMarginPercentage
          }
          principals {
            firstName
            lastName
            strategicFocus
            fundedOrRepaidLoansCount
            repaidLoansCount
            repaymentPercentage
            annuallyCompletedProjectsAverageCount
            averageProjectSalesPriceCents
            averageProjectsDurationMonths
            averageProjectCostCents
          }
          primeLroIssuer
        }
      }
    }
  `;
