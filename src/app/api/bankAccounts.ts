import { gql, type TypedDocumentNode } from '@apollo/client';
import { BankAccountFragmentDoc } from './fragments';
import type {
  ConnectAchWithPlaidMutation,
  ConnectAchWithPlaidMutationVariables,
  ConnectBankAccountToUserAccountMutation,
  ConnectBankAccountToUserAccountMutationVariables,
  InitiateMicroDepositVerificationMutation,
  InitiateMicroDepositVerificationMutationVariables,
  RetrievePlaidTokenMutation,
  RetrievePlaidTokenMutationVariables,
  UnlinkBankAccountMutation,
  UnlinkBankAccountMutationVariables,
  VerifyMicroDepositsMutation,
  VerifyMicroDepositsMutationVariables,
} from './generated/types';

export const RETRIEVE_PLAID_TOKEN: TypedDocumentNode<
  RetrievePlaidTokenMutation,
  RetrievePlaidTokenMutationVariables
> = gql`
  mutation RetrievePlaidToken($input: RetrievePlaidLinkTokenInput!) {
    retrievePlaidLinkToken(input: $input) {
      linkToken
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const CONNECT_ACH_WITH_PLAID: TypedDocumentNode<
  ConnectAchWithPlaidMutation,
  ConnectAchWithPlaidMutationVariables
> = gql`
  mutation ConnectAchWithPlaid($input: ConnectAchWithPlaidInput!) {
    connectAchWithPlaid(input: $input) {
      fundingSource {
        id
        uuid
        state
        verificationLevel
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const INITIATE_MICRODEPOSIT_VERIFICATION: TypedDocumentNode<
  InitiateMicroDepositVerificationMutation,
  InitiateMicroDepositVerificationMutationVariables
> = gql`
  mutation InitiateMicroDepositVerification($input: InitiateMicroDepositVerificationInput!) {
    initiateMicroDepositVerification(input: $input) {
      trustline {
        id
        provider
        bankAccount {
          ...bankAccount
        }
      }
      errors {
        status
        detail
        code
      }
    }
  }
  ${BankAccountFragmentDoc}
`;

export const VERIFY_MICRO_DEPOSITS: TypedDocumentNode<
  VerifyMicroDepositsMutation,
  VerifyMicroDepositsMutationVariables
> = gql`
  mutation VerifyMicroDeposits($input: VerifyMicroDepositsInput!) {
    verifyMicroDeposits(input: $input) {
      errors {
        code
        status
        detail
      }
      trustline {
        id
        provider
        bankAccount {
          ...bankAccount
        }
      }
    }
  }
  ${BankAccountFragmentDoc}
`;

export const UNLINK_BANK_ACCOUNT: TypedDocumentNode<
  UnlinkBankAccountMutation,
  UnlinkBankAccountMutationVariables
> = gql`
  mutation UnlinkBankAccount($input: UnlinkBankAccountFromTrustlineInput!) {
    unlinkBankAccountFromTrustline(input: $input) {
      trustline {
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

export const CONNECT_BANK_ACCOUNT_TO_USER_ACCOUNT: TypedDocumentNode<
  ConnectBankAccountToUserAccountMutation,
  ConnectBankAccountToUserAccountMutationVariables
> = gql`
  mutation ConnectBankAccountToUserAccount($input: ConnectBankAccountToUserAccountInput!) {
    connectBankAccountToUserAccount(input: $input) {
      errors {
        status
        detail
        code
      }
    }
  }
`;
