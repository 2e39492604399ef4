import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  AmountRecentlyTransferredInQuery,
  AmountRecentlyTransferredInQueryVariables,
  CreateAccountTransferMutation,
  CreateAccountTransferMutationVariables,
  CreateVerifiedFundsTransferMutation,
  CreateVerifiedFundsTransferMutationVariables,
  FailedFundsTransfersQuery,
  FailedFundsTransfersQueryVariables,
  FundsTransferListQuery,
  FundsTransferListQueryVariables,
  FundsTransferSchedulesQuery,
  FundsTransferSchedulesQueryVariables,
  FundsTransferTargetsQuery,
  FundsTransferTargetsQueryVariables,
} from './generated/types';

const AccountFragmentFragmentDoc = gql`
  fragment accountFragment on Account {
    id
    type
  }
`;

export const CREATE_VERIFIED_FUNDS_TRANSFER: TypedDocumentNode<
  CreateVerifiedFundsTransferMutation,
  CreateVerifiedFundsTransferMutationVariables
> = gql`
  mutation CreateVerifiedFundsTransfer($input: CreateVerifiedFundsTransferInput!) {
    createVerifiedFundsTransfer(input: $input) {
      fundsTransfer {
        id
        state
        amountCents
        transactionNumber
      }
      errors {
        status
        code
        detail
      }
    }
  }
`;

export const CREATE_ACCOUNT_TRANSFER: TypedDocumentNode<
  CreateAccountTransferMutation,
  CreateAccountTransferMutationVariables
> = gql`
  mutation CreateAccountTransfer($input: CreateAccountTransferInput!) {
    createAccountTransfer(input: $input) {
      accountTransfer {
        id
        state
        amountCents
        transactionNumber
      }
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const FUNDS_TRANSFER_TARGETS: TypedDocumentNode<
  FundsTransferTargetsQuery,
  FundsTransferTargetsQueryVariables
> = gql`
  query FundsTransferTargets {
    fundsTransferTargets {
      name
      external
      accounts {
        ...accountFragment
      }
      fromBankAccount {
        id
        accountType
        bankName
        descriptiveName
        last4Digits
        state
        connectedTrustlines {
          id
          account {
            id
          }
        }
      }
      toTargets {
        name
        external
        toBankAccount {
          id
          accountType
          bankName
          descriptiveName
          last4Digits
          state
          connectedTrustlines {
            account {
              id
            }
          }
        }
        account {
          ...accountFragment
        }
        maximumAllowedAmountCents
      }
    }
  }
  ${AccountFragmentFragmentDoc}
`;

export const FUNDS_TRANSFER_LIST: TypedDocumentNode<
  FundsTransferListQuery,
  FundsTransferListQueryVariables
> = gql`
  query FundsTransferList(
    $accountSecureId: ID
    $paginationAttributes: PaginationAttributes
    $sortAttributes: DefaultSortAttributes
  ) {
    fundsTransferList(
      accountSecureId: $accountSecureId
      paginationAttributes: $paginationAttributes
      sortAttributes: $sortAttributes
    ) {
      fundsTransfers {
        state
        amountCents
        direction
        createdAt
        fromBankAccountDescriptiveName
        toBankAccountDescriptiveName
        transferType
        transactionNumber
      }
      paginationMetadata {
        totalCount
        pageNumber
      }
    }
  }
`;

// Despite its name, this answers transfers in every state.
export const FAILED_FUNDS_TRANSFERS: TypedDocumentNode<
  FailedFundsTransfersQuery,
  FailedFundsTransfersQueryVariables
> = gql`
  query FailedFundsTransfers($from: ISO8601DateTime) {
    fundsTransfers(from: $from) {
      id
      state
      amountCents
      updatedAt
      fromBankAccount {
        descriptiveName
      }
      toBankAccount {
        descriptiveName
      }
      direction
    }
  }
`;

export const GET_AMOUNT_RECENTLY_TRANSFERRED_IN: TypedDocumentNode<
  AmountRecentlyTransferredInQuery,
  AmountRecentlyTransferredInQueryVariables
> = gql`
  query AmountRecentlyTransferredIn($accountSecureId: ID!, $numberOfDays: Int!) {
    amountRecentlyTransferredIn(accountSecureId: $accountSecureId, numberOfDays: $numberOfDays) {
      pendingTransferCents
    }
  }
`;

// No screen sends this.
export const FUNDS_TRANSFER_SCHEDULES: TypedDocumentNode<
  FundsTransferSchedulesQuery,
  FundsTransferSchedulesQueryVariables
> = gql`
  query FundsTransferSchedules($accountId: ID!, $state: [FundsTransferScheduleState!]) {
    fundsTransferSchedules(accountId: $accountId, state: $state) {
      account {
        type
        nickname
        id
      }
      fromBankAccount {
        descriptiveName
      }
      id
      amountCents
      runOn
      state
      groupTag
    }
  }
`;
