import { gql, type TypedDocumentNode } from '@apollo/client';
import { BankAccountFragmentDoc } from './fragments';
import type {
  AccountsIdsQuery,
  AccountsIdsQueryVariables,
  AccountsQuery,
  AccountsQueryVariables,
  BankAccountInfoQuery,
  BankAccountInfoQueryVariables,
  MarlowAccountsQuery,
  MarlowAccountsQueryVariables,
  PrimaryAccountQuery,
  PrimaryAccountQueryVariables,
  SetPrimaryAccountMutation,
  SetPrimaryAccountMutationVariables,
  StartPageAccountSummaryQuery,
  StartPageAccountSummaryQueryVariables,
} from './generated/types';

const TrustlineFragmentDoc = gql`
  fragment trustline on Trustline {
    id
    provider
    state
    bankAccount {
      ...bankAccount
    }
    bankAccountProbationEndsOn
  }
  ${BankAccountFragmentDoc}
`;

const StartPageAccountSummaryFragmentDoc = gql`
  fragment startPageAccountSummary on StartPageAccountSummary {
    annualizedReturnOnClosedInvestments
    investableFundsAmountCents
    lifetimeInterestEarnedAmountCents
    lifetimePrincipalInvestedAmountCents
    moneyAtWorkAmountCents
    moneyAtWorkAmountCentsChangeLast30Days
    moneyAtWorkPercentChangeLast30Days
    netContributionAmountCents
    expectedAccruedInterestCents
    expectedInterestCentsPerSecond
  }
`;

export const ACCOUNTS: TypedDocumentNode<AccountsQuery, AccountsQueryVariables> = gql`
  query Accounts($typeNames: [AccountTypeName!]) {
    fetchUserByClient {
      id
      isOnboarding
      kycState
      email
      firstName
      lastName
      phoneNumber
      phoneNumberE164
      phoneNumberE164Formatted
      name
      uuid
      createdAt
      accredited
      emailVerified
      isDwollaBusinessCustomer
      mfaEnabled
      updatedAt
      address {
        id
        address1
        address2
        city
        state
        zipcode
        countryIsoCode
      }
      userActivityStatistics {
        hasPostedFundsTransfers
        hasPendingFundsTransfers
        hasActiveOrRepaidInvestments
        hasPendingPurchaseOrders
      }
      myAccounts(types: $typeNames) {
        owner {
          kycState
        }
        id
        customer {
          id
          state
          verified
          address {
            customerAddressId: id
          }
          ... on DwollaCustomer {
            weeklyTransferInLeftCents
          }
        }
        unsecureId
        connectedToActiveAch
        createdAt
        removedAt
        nickname
        numberOfInvestments
        type
        investedLoans(scope: COMMITTED_AND_OPEN) {
          totalCount
        }
        balance {
          accountNumber
          balanceCents
          clearedBalanceCents
          restrictedBalanceCents
          unclearedBalanceCents
          clearedInternalBalanceCents
        }
        autoInvestorAccountConfig {
          cashTarget
          paused
          strategy
          adminPauseReason
        }
        trustlines {
          ...trustline
        }
        investorBalanceInformation {
          allowedTransferInRemainingAmountCents
          allowedTransferOutRemainingAmountCents
          investibleBalanceCents
          investibleBalanceCentsWithPendingTransfersIn
          pendingScheduledPredefinedInvestmentStrategyCents
        }
        transferInvestPromotion {
          investedAmountCents
          transferredAmountCents
          earnedAmountCents
          transferInvestPromo {
            maxRewardCents
            rewardAmountCents
            signupEndOn
            signupStartOn
            thresholdCents
            promoEndOn
            termsAndConditionsUrl
            type
          }
        }
        summary {
          allOpenInvestmentsSummary {
            count
            amountCents
          }
          openInvestmentsSummary: customSummary(input: { grouping: SECURITY_SUBTYPE }) {
            groupKey
            count
            amountCents
            securityCount
            investmentCount
            repaidInterestCents
            repaidPrincipalCents
          }
          repaidInvestmentsSummary: customSummary(
            input: { grouping: SECURITY_SUBTYPE, scope: REPAID }
          ) {
            groupKey
            count
            amountCents
            securityCount
            investmentCount
            repaidInterestCents
            repaidPrincipalCents
          }
          repaidLoanInvestmentsSummary {
            count
            actualRateOfReturn
            repaidInterestCents
            repaidPrincipalCents
          }
        }
        startPageAccountSummary {
          ...startPageAccountSummary
        }
        minimumFirstTransferAmountDollars
        isFirstFundsTransfer
      }
    }
  }
  ${TrustlineFragmentDoc}
  ${StartPageAccountSummaryFragmentDoc}
`;

export const ACCOUNT_IDS: TypedDocumentNode<AccountsIdsQuery, AccountsIdsQueryVariables> = gql`
  query AccountsIds($typeNames: [AccountTypeName!]) {
    fetchUserByClient {
      myAccounts(types: $typeNames) {
        type
        id
      }
    }
  }
`;

export const ACCOUNT_BANK_INFO: TypedDocumentNode<
  BankAccountInfoQuery,
  BankAccountInfoQueryVariables
> = gql`
  query BankAccountInfo($id: ID!) {
    account(id: $id) {
      id
      type
      unsecureId
      createdAt
      minimumFirstTransferAmountDollars
      isFirstFundsTransfer
      owner {
        kycState
      }
      trustlines {
        id
        provider
        state
        bankAccount {
          ...bankAccount
        }
        bankAccountProbationEndsOn
      }
    }
  }
  ${BankAccountFragmentDoc}
`;

export const MARLOW_ACCOUNTS: TypedDocumentNode<MarlowAccountsQuery, MarlowAccountsQueryVariables> =
  gql`
    query MarlowAccounts {
      zazivInvestorProfile {
        currentBalanceCents
        clearedBalanceCents
      }
      accounts(types: [INVESTOR_ZAZIV]) {
        id
        nickname
        type
        connectedToActiveAch
        balance {
          clearedInternalBalanceCents
          clearedBalanceCents
        }
        trustlines {
          id
          provider
          state
          bankAccount {
            bankAccountFeatures {
              bankAccountFeatureType
              state
            }
            descriptiveName
            id
            state
            microDepositsPosted
            verificationAttempts
            verificationLevel
          }
          bankAccountProbationEndsOn
        }
      }
    }
  `;

export const START_PAGE_ACCOUNT_SUMMARY: TypedDocumentNode<
  StartPageAccountSummaryQuery,
  StartPageAccountSummaryQueryVariables
> = gql`
  query StartPageAccountSummary($accountSecureId: ID!) {
    startPageAccountSummary(accountSecureId: $accountSecureId) {
      ...startPageAccountSummary
    }
  }
  ${StartPageAccountSummaryFragmentDoc}
`;

export const PRIMARY_ACCOUNT: TypedDocumentNode<PrimaryAccountQuery, PrimaryAccountQueryVariables> =
  gql`
    query PrimaryAccount {
      fetchUserByClient {
        primaryAccountSecureId
        primaryAccountSelectionOptions {
          nickname
          secureId
        }
      }
    }
  `;

export const SET_PRIMARY_ACCOUNT: TypedDocumentNode<
  SetPrimaryAccountMutation,
  SetPrimaryAccountMutationVariables
> = gql`
  mutation SetPrimaryAccount($input: SetPrimaryAccountInput!) {
    setPrimaryAccount(input: $input) {
      user {
        primaryAccountSecureId
      }
      errors {
        detail
        pointer
        status
        code
      }
    }
  }
`;
