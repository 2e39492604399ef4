import { gql } from '@apollo/client';

// Fragments that several topics spread. Any other sits beside the operations that use it.

export const ERROR_FRAGMENT = gql`
  fragment errorFragment on Error {
    status
    detail
    code
  }
`;

export const MFA_ATTEMPT_FRAGMENT = gql`
  fragment mfaAttempt on MfaAttempt {
    id
    channel
    isComplete
    isSuccessful
    obfuscatedChannelAddress
  }
`;

export const BANK_ACCOUNT_FRAGMENT = gql`
  fragment bankAccount on BankAccount {
    __typename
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
    ... on DwollaBankAccount {
      weeklyTransferInLeftCents
    }
  }
`;
