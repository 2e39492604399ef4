import { gql, type TypedDocumentNode } from '@apollo/client';
import { ErrorFragmentFragmentDoc } from './fragments';
import type {
  CreateRecurringFtLinkedInvestmentScheduleMutation,
  CreateRecurringFtLinkedInvestmentScheduleMutationVariables,
  CreateTransferLinkedInvestmentMutation,
  CreateTransferLinkedInvestmentMutationVariables,
  GetRecurringFtLinkedInvestmentScheduleQuery,
  GetRecurringFtLinkedInvestmentScheduleQueryVariables,
  RemoveRecurringFtLinkedInvestmentScheduleMutation,
  RemoveRecurringFtLinkedInvestmentScheduleMutationVariables,
  ToggleRecurringFtLinkedInvestmentScheduleMutation,
  ToggleRecurringFtLinkedInvestmentScheduleMutationVariables,
  UpdateRecurringFtLinkedInvestmentScheduleMutation,
  UpdateRecurringFtLinkedInvestmentScheduleMutationVariables,
} from './generated/types';

const RecurringFtLinkedTransferScheduleFragmentFragmentDoc = gql`
  fragment recurringFtLinkedTransferScheduleFragment on RecurringTransferSchedule {
    id
    interval
    targetSecurityType
    targetSecurityDisplayName
    account {
      nickname
    }
    source {
      descriptiveName
    }
    destination {
      descriptiveName
    }
    amountCents
    pausedAt
    nextTransferOn
  }
`;

export const CREATE_TRANSFER_LINKED_INVESTMENT: TypedDocumentNode<
  CreateTransferLinkedInvestmentMutation,
  CreateTransferLinkedInvestmentMutationVariables
> = gql`
  mutation CreateTransferLinkedInvestment($input: CreateTransferLinkedInvestmentInput!) {
    createTransferLinkedInvestment(input: $input) {
      fundsTransfer {
        amountCents
        friendlyDescription
        fromBankAccount {
          descriptiveName
        }
        toBankAccount {
          descriptiveName
        }
        initiatedAt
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

export const GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE: TypedDocumentNode<
  GetRecurringFtLinkedInvestmentScheduleQuery,
  GetRecurringFtLinkedInvestmentScheduleQueryVariables
> = gql`
  query GetRecurringFtLinkedInvestmentSchedule($accountSecureIds: [ID!]!) {
    recurringFtLinkedInvestmentSchedules(accountSecureIds: $accountSecureIds) {
      ...recurringFtLinkedTransferScheduleFragment
    }
  }
  ${RecurringFtLinkedTransferScheduleFragmentFragmentDoc}
`;

export const CREATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE: TypedDocumentNode<
  CreateRecurringFtLinkedInvestmentScheduleMutation,
  CreateRecurringFtLinkedInvestmentScheduleMutationVariables
> = gql`
  mutation CreateRecurringFtLinkedInvestmentSchedule(
    $input: CreateRecurringFtLinkedInvestmentScheduleInput!
  ) {
    createRecurringFtLinkedInvestmentSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringFtLinkedTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringFtLinkedTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;

export const UPDATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE: TypedDocumentNode<
  UpdateRecurringFtLinkedInvestmentScheduleMutation,
  UpdateRecurringFtLinkedInvestmentScheduleMutationVariables
> = gql`
  mutation UpdateRecurringFtLinkedInvestmentSchedule(
    $input: UpdateRecurringFtLinkedInvestmentScheduleInput!
  ) {
    updateRecurringFtLinkedInvestmentSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringFtLinkedTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringFtLinkedTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;

export const REMOVE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE: TypedDocumentNode<
  RemoveRecurringFtLinkedInvestmentScheduleMutation,
  RemoveRecurringFtLinkedInvestmentScheduleMutationVariables
> = gql`
  mutation RemoveRecurringFtLinkedInvestmentSchedule(
    $input: RemoveRecurringFtLinkedInvestmentScheduleInput!
  ) {
    removeRecurringFtLinkedInvestmentSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringFtLinkedTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringFtLinkedTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;

// No screen sends this.
export const TOGGLE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE: TypedDocumentNode<
  ToggleRecurringFtLinkedInvestmentScheduleMutation,
  ToggleRecurringFtLinkedInvestmentScheduleMutationVariables
> = gql`
  mutation ToggleRecurringFtLinkedInvestmentSchedule(
    $input: ToggleRecurringFtLinkedInvestmentScheduleInput!
  ) {
    toggleRecurringFtLinkedInvestmentSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringFtLinkedTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringFtLinkedTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;
