import { gql } from '@apollo/client';

// Fragments that several topics spread. Any other sits beside the operations that use it.

export const ErrorFragmentFragmentDoc = gql`
  fragment errorFragment on Error {
    status
    detail
    code
  }
`;

export const MfaAttemptFragmentDoc = gql`
  fragment mfaAttempt on MfaAttempt {
    id
    channel
    isComplete
    isSuccessful
    obfuscatedChannelAddress
  }
`;

export const BankAccountFragmentDoc = gql`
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
