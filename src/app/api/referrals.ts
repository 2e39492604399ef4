import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  CurrentReferralCampaignQuery,
  CurrentReferralCampaignQueryVariables,
  EstablishReferralSessionForNewUsersMutation,
  EstablishReferralSessionForNewUsersMutationVariables,
  OpenReferrerAccountMutation,
  OpenReferrerAccountMutationVariables,
  ReferralCodeStatusQuery,
  ReferralCodeStatusQueryVariables,
  ReferralSummaryForCurrentUserQuery,
  ReferralSummaryForCurrentUserQueryVariables,
  ReferredSessionQuery,
  ReferredSessionQueryVariables,
  ReferrerAccountStatusQuery,
  ReferrerAccountStatusQueryVariables,
} from './generated/types';

export const REFERRAL_CODE_STATUS: TypedDocumentNode<
  ReferralCodeStatusQuery,
  ReferralCodeStatusQueryVariables
> = gql`
  query ReferralCodeStatus($code: String!) {
    referralCodeStatus(code: $code)
  }
`;

export const ESTABLISH_REFERRAL_SESSION_FOR_NEW_USERS: TypedDocumentNode<
  EstablishReferralSessionForNewUsersMutation,
  EstablishReferralSessionForNewUsersMutationVariables
> = gql`
  mutation EstablishReferralSessionForNewUsers($input: EstablishReferralSessionForNewUsersInput!) {
    establishReferralSessionForNewUsers(input: $input) {
      referrerName
      rewardAmountCents
      referralSessionId
      errors {
        code
        detail
        status
      }
    }
  }
`;

export const REFERRAL_SUMMARY: TypedDocumentNode<
  ReferralSummaryForCurrentUserQuery,
  ReferralSummaryForCurrentUserQueryVariables
> = gql`
  query ReferralSummaryForCurrentUser {
    referralSummaryForCurrentUser {
      key
      referralLink
      pendingReferrals {
        referralCampaign {
          referredRewardAmountCents
          investmentThresholdAmountCents
          investmentMaturationThreshold
        }
        createdAt
        referrerRewardAmount
        referredUserName
        updatedAt
        hasReferredUserCompletedInvestments
        daysUntilReward
      }
      redeemedRewards {
        createdAt
        redeemedAt
        referrerRewardAmount
        referredUserName
        rewardedAccount {
          nickname
        }
        updatedAt
      }
    }
  }
`;

export const CURRENT_REFERRAL_CAMPAIGN: TypedDocumentNode<
  CurrentReferralCampaignQuery,
  CurrentReferralCampaignQueryVariables
> = gql`
  query CurrentReferralCampaign {
    currentReferralCampaign {
      id
      systemName
      referredRewardAmountCents
      referrerRewardAmountCents
      rewardThresholdAmountCents
      rewardThresholdAmountCurrency
      registrationWindowHours
    }
  }
`;

// No screen sends this.
export const REFERRED_SESSION: TypedDocumentNode<
  ReferredSessionQuery,
  ReferredSessionQueryVariables
> = gql`
  query ReferredSession {
    referredSession {
      referrerFirstName
      referralCampaign {
        investmentThresholdAmountCents
        investmentMaturationThreshold
        referredRewardAmountCents
      }
    }
  }
`;

// No screen sends this.
export const OPEN_REFERRER_ACCOUNT: TypedDocumentNode<
  OpenReferrerAccountMutation,
  OpenReferrerAccountMutationVariables
> = gql`
  mutation OpenReferrerAccount($input: OpenReferrerAccountInput!) {
    openReferrerAccount(input: $input) {
      account {
        id
      }
      errors {
        code
        status
        detail
      }
    }
  }
`;

// No screen sends this.
export const REFERRER_ACCOUNT_STATUS: TypedDocumentNode<
  ReferrerAccountStatusQuery,
  ReferrerAccountStatusQueryVariables
> = gql`
  query ReferrerAccountStatus($referralTagSecureId: String!) {
    referrerAccountStatus(referralTagSecureId: $referralTagSecureId)
  }
`;
