import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  GetPortfolioPerformanceQuery,
  GetPortfolioPerformanceQueryVariables,
  GetTransactionHistoryQuery,
  GetTransactionHistoryQueryVariables,
  MultiAccountInvestorActivitySummaryQuery,
  MultiAccountInvestorActivitySummaryQueryVariables,
} from './generated/types';

export const GET_MONEY_AT_WORK_OVER_TIME: TypedDocumentNode<
  MultiAccountInvestorActivitySummaryQuery,
  MultiAccountInvestorActivitySummaryQueryVariables
> = gql`
  query MultiAccountInvestorActivitySummary(
    $accountSecureIds: [ID!]
    $securitySubtypes: [SecuritySubtypeName!]
    $allTimeLookbackDays: Int!
    $allTimeGranularity: DateGraphGranularity!
    $input: CustomSummaryInput!
  ) {
    multiAccountInvestorActivitySummary(accountSecureIds: $accountSecureIds) {
      oneMonth: moneyAtWorkOverTimeBySubtype(
        lookbackDays: 30
        granularity: DAY
        securitySubtypes: $securitySubtypes
      ) {
        date
        investmentCount
        amountCents
      }
      oneMonthCashBalance: cashBalanceOverTime(lookbackDays: 30, granularity: DAY) {
        date
        amountCents
      }
      sixMonth: moneyAtWorkOverTimeBySubtype(
        lookbackDays: 180
        granularity: WEEK
        securitySubtypes: $securitySubtypes
      ) {
        date
        investmentCount
        amountCents
      }
      sixMonthCashBalance: cashBalanceOverTime(lookbackDays: 180, granularity: WEEK) {
        date
        amountCents
      }
      oneYear: moneyAtWorkOverTimeBySubtype(
        lookbackDays: 365
        granularity: WEEK
        securitySubtypes: $securitySubtypes
      ) {
        date
        investmentCount
        amountCents
      }
      oneYearCashBalance: cashBalanceOverTime(lookbackDays: 365, granularity: WEEK) {
        date
        amountCents
      }
      allTime: moneyAtWorkOverTimeBySubtype(
        lookbackDays: $allTimeLookbackDays
        granularity: $allTimeGranularity
        securitySubtypes: $securitySubtypes
      ) {
        date
        investmentCount
        amountCents
      }
      allTimeCashBalance: cashBalanceOverTime(
        lookbackDays: $allTimeLookbackDays
        granularity: $allTimeGranularity
      ) {
        date
        amountCents
      }
      customSummary: customSummary(input: $input) {
        amountCents
        repaidPrincipalCents
      }
    }
  }
`;

export const GET_TRANSACTION_HISTORY: TypedDocumentNode<
  GetTransactionHistoryQuery,
  GetTransactionHistoryQueryVariables
> = gql`
  query getTransactionHistory(
    $accountSecureIds: [ID!]
    $results: Int
    $sort: AccountTransactionSortAttributes
    $after: String
    $before: String
  ) {
    transactionHistory(
      first: $results
      accountSecureIds: $accountSecureIds
      sort: $sort
      after: $after
      before: $before
    ) {
      edges {
        cursor
      }
      transactions: nodes {
        id
        typeName
        isPosted
        postedAt
        createdAt
        shortDescription
        statementText
        transactionAmountCents
      }
    }
  }
`;

// No screen sends this.
export const GET_PORTFOLIO_PERFORMANCE: TypedDocumentNode<
  GetPortfolioPerformanceQuery,
  GetPortfolioPerformanceQueryVariables
> = gql`
  query GetPortfolioPerformance($accountSecureId: ID!) {
    account(id: $accountSecureId) {
      summary {
        openLoansInvestmentsSummaryByGeographicRegion {
          region
          securityCount
          expectedRateOfReturn
          amountCents
          portfolioPercentage
        }
        performanceByGrade {
          letterGrade
          securityCount
          expectedRateOfReturn
          amountCents
          portfolioPercentage
        }
      }
    }
  }
`;
