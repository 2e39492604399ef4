/*
 * Holds the GraphQL reads for an account's repaid investments and disbursements: period totals,
 * time series and lists. A caller hands an exported document to Apollo, and the annotation on it
 * types both the variables and the result. The fragment documents stay private to the module and
 * travel with the operation that interpolates them after its closing brace. That position matters,
 * because the test that collects operations from the source expects `query` or `mutation` to come
 * first after the opening backtick. Lookback windows are plain day counts that the caller must
 * work out before sending.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  DisbursementsOverTimeQuery,
  DisbursementsOverTimeQueryVariables,
  DisbursementsSummaryQuery,
  DisbursementsSummaryQueryVariables,
  InvestorRepaymentQuery,
  InvestorRepaymentQueryVariables,
  MonthlyRepaymentsSummaryQuery,
  MonthlyRepaymentsSummaryQueryVariables,
  RepaidInvestmentsChartQuery,
  RepaidInvestmentsChartQueryVariables,
  RepaidInvestmentsQuery,
  RepaidInvestmentsQueryVariables,
} from './generated/types';

/**
 * Selects no `id`, so with Apollo's default cache keys these nodes are stored inside the query
 * result, not as shared Investment entries.
 */
const RepaymentFragmentDoc = gql`
  fragment repayment on Investment {
    repaidAt
    repaidAmountCents
    actualRate
  }
`;

/**
 * Despite its name it is spread for the week, month and year rollups alike, so a field added here
 * is fetched three times per request.
 */
const MonthlyRepaymentFragmentDoc = gql`
  fragment monthlyRepayment on InvestorSummaryRollup {
    securityCount
    investmentCount
    amountCents
    repaidInterestCents
    repaidPrincipalCents
    actualRateOfReturn
  }
`;

/**
 * One chart point. It is spread under four aliases, which keeps the points of all periods the same
 * shape for whatever draws them.
 */
const RepaymentOverTimeFragmentDoc = gql`
  fragment repaymentOverTime on InvestmentDataPoint {
    amountCents
    date
    investmentCount
  }
`;

/**
 * The fragment shares its name with the field and nearly with the type it is on; GraphQL keeps
 * these names apart, so they don't clash.
 */
const DisbursementsSummaryFragmentDoc = gql`
  fragment disbursementsSummary on DisbursementsSummary {
    repaidInterestCents
    repaidPrincipalCents
    totalPaymentsAmountCents
  }
`;

/**
 * This is on RepaymentDataPoint, not the InvestmentDataPoint of `repaymentOverTime`, so the two
 * fragments can't stand in for each other.
 */
const DisbursementsOverTimeFragmentDoc = gql`
  fragment disbursementsOverTime on RepaymentDataPoint {
    date
    amountCents
    netEarningsCents
    repaymentCents
    investmentCount
  }
`;

/**
 * The by-month selection writes out the six fields of `monthlyRepayment` and adds `groupKey`. As
 * it doesn't spread the fragment, a field added there reaches the week, month and year rollups but
 * not this one.
 */
export const MONTHLY_REPAYMENTS_SUMMARY: TypedDocumentNode<
  MonthlyRepaymentsSummaryQuery,
  MonthlyRepaymentsSummaryQueryVariables
> = gql`
  query MonthlyRepaymentsSummary($accountSecureId: ID!) {
    investorActivitySummary(accountSecureId: $accountSecureId) {
      repaidLoanInvestmentsDetails {
        allLoanInvestmentsSummaryByRepaymentMonth {
          groupKey
          securityCount
          investmentCount
          amountCents
          repaidInterestCents
          repaidPrincipalCents
          actualRateOfReturn
        }
        loanInvestmentsSummaryThisWeek {
          ...monthlyRepayment
        }
        loanInvestmentsSummaryThisMonth {
          ...monthlyRepayment
        }
        loanInvestmentsSummaryThisYear {
          ...monthlyRepayment
        }
      }
    }
  }
  ${MonthlyRepaymentFragmentDoc}
`;

/**
 * Pages by cursor, newest repayment first: leave out `$after` for the first page, then pass the
 * last `endCursor` for as long as `hasNextPage` is true. The state is fixed to REPAID, and the
 * single `$accountId` is wrapped in a list because the field filters by several accounts. Both
 * date bounds may be omitted.
 */
export const REPAID_INVESTMENTS: TypedDocumentNode<
  RepaidInvestmentsQuery,
  RepaidInvestmentsQueryVariables
> = gql`
  query RepaidInvestments(
    $accountId: ID!
    $minRepaidAt: ISO8601Date
    $maxRepaidAt: ISO8601Date
    $after: String
    $securityType: [SecurityTypeName!]
  ) {
    investmentsV2(
      accountSecureId: [$accountId]
      investmentState: REPAID
      minRepaidAt: $minRepaidAt
      maxRepaidAt: $maxRepaidAt
      securityType: $securityType
      sort: { field: repaidAt, order: DESC }
      after: $after
    ) {
      nodes {
        ...repayment
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
  ${RepaymentFragmentDoc}
`;

/**
 * One field is asked for four times with different arguments, which GraphQL allows only under
 * distinct aliases; those aliases are also the keys of the result, so renaming one breaks its
 * readers. Week and month are fixed to DAY, while the longer periods take their granularity from
 * the caller. With `$weekLookbackDays` 7 and `$ytdLookbackDays` 45, OneWeek asks for 7 days by DAY
 * and YearToDate for 45 days at `$ytdGranularity`.
 */
export const REPAID_INVESTMENTS_CHART: TypedDocumentNode<
  RepaidInvestmentsChartQuery,
  RepaidInvestmentsChartQueryVariables
> = gql`
  query RepaidInvestmentsChart(
    $accountSecureId: ID!
    $weekLookbackDays: Int!
    $mtdLookbackDays: Int!
    $ytdLookbackDays: Int!
    $ytdGranularity: DateGraphGranularity!
    $allTimeLookbackDays: Int!
    $allTimeGranularity: DateGraphGranularity!
  ) {
    repaidInvestmentsSummary(accountSecureId: $accountSecureId) {
      AllTime: repaymentsOverTime(
        lookbackDays: $allTimeLookbackDays
        granularity: $allTimeGranularity
      ) {
        ...repaymentOverTime
      }
      YearToDate: repaymentsOverTime(lookbackDays: $ytdLookbackDays, granularity: $ytdGranularity) {
        ...repaymentOverTime
      }
      MonthToDate: repaymentsOverTime(lookbackDays: $mtdLookbackDays, granularity: DAY) {
        ...repaymentOverTime
      }
      OneWeek: repaymentsOverTime(lookbackDays: $weekLookbackDays, granularity: DAY) {
        ...repaymentOverTime
      }
    }
  }
  ${RepaymentOverTimeFragmentDoc}
`;

/**
 * The aliases sit at the root of the result here, not under a summary object. The account and
 * subtype filters are repeated in each block, so a new filter has to be added to all four, or the
 * periods would cover different sets. Both filters are nullable, but all four day counts are
 * required.
 */
export const DISBURSEMENTS_SUMMARY: TypedDocumentNode<
  DisbursementsSummaryQuery,
  DisbursementsSummaryQueryVariables
> = gql`
  query DisbursementsSummary(
    $accountSecureIds: [ID!]
    $securitySubtypes: [SecuritySubtypeName!]
    $allTimeLookbackDays: Int!
    $weekLookbackDays: Int!
    $mtdLookbackDays: Int!
    $ytdLookbackDays: Int!
  ) {
    AllTime: disbursementsSummary(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $allTimeLookbackDays
    ) {
      ...disbursementsSummary
    }
    YearToDate: disbursementsSummary(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $ytdLookbackDays
    ) {
      ...disbursementsSummary
    }
    MonthToDate: disbursementsSummary(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $mtdLookbackDays
    ) {
      ...disbursementsSummary
    }
    OneWeek: disbursementsSummary(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $weekLookbackDays
    ) {
      ...disbursementsSummary
    }
  }
  ${DisbursementsSummaryFragmentDoc}
`;

/**
 * Takes the same filters and periods as DISBURSEMENTS_SUMMARY plus two granularities. Sending both
 * with equal filters and day counts keeps a chart and its totals on the same request terms.
 */
export const DISBURSEMENTS_OVER_TIME: TypedDocumentNode<
  DisbursementsOverTimeQuery,
  DisbursementsOverTimeQueryVariables
> = gql`
  query DisbursementsOverTime(
    $accountSecureIds: [ID!]
    $securitySubtypes: [SecuritySubtypeName!]
    $weekLookbackDays: Int!
    $mtdLookbackDays: Int!
    $ytdLookbackDays: Int!
    $ytdGranularity: DateGraphGranularity!
    $allTimeLookbackDays: Int!
    $allTimeGranularity: DateGraphGranularity!
  ) {
    AllTime: disbursementsOverTime(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $allTimeLookbackDays
      granularity: $allTimeGranularity
    ) {
      ...disbursementsOverTime
    }
    YearToDate: disbursementsOverTime(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $ytdLookbackDays
      granularity: $ytdGranularity
    ) {
      ...disbursementsOverTime
    }
    MonthToDate: disbursementsOverTime(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $mtdLookbackDays
      granularity: DAY
    ) {
      ...disbursementsOverTime
    }
    OneWeek: disbursementsOverTime(
      accountSecureIds: $accountSecureIds
      securitySubtypes: $securitySubtypes
      lookbackDays: $weekLookbackDays
      granularity: DAY
    ) {
      ...disbursementsOverTime
    }
  }
  ${DisbursementsOverTimeFragmentDoc}
`;

/**
 * `$accountSecureId` is a required list in spite of its singular name. There is no period or
 * paging argument, so the result comes in one response. The amount names carry no `Cents` suffix,
 * unlike those in the fragments above, so don't mix the two without checking the unit.
 */
export const INVESTOR_REPAYMENT: TypedDocumentNode<
  InvestorRepaymentQuery,
  InvestorRepaymentQueryVariables
> = gql`
  query InvestorRepayment($accountSecureId: [ID!]!, $securitySubtypes: [SecuritySubtypeName!]) {
    investorRepayments(securitySubtypes: $securitySubtypes, accountSecureIds: $accountSecureId) {
      repaidAt
      returnOfCapitalAmount
      totalAmount
      transactionId
      securitySubtype
    }
  }
`;
