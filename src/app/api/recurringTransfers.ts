import { gql, type TypedDocumentNode } from '@apollo/client';
import { ErrorFragmentFragmentDoc } from './fragments';
import type {
  CreateRecurringTransferScheduleMutation,
  CreateRecurringTransferScheduleMutationVariables,
  RecurringTransferSchedulesQuery,
  RecurringTransferSchedulesQueryVariables,
  RemoveRecurringTransferScheduleMutation,
  RemoveRecurringTransferScheduleMutationVariables,
  ToggleRecurringTransferScheduleMutation,
  ToggleRecurringTransferScheduleMutationVariables,
  UpdateRecurringTransferScheduleMutation,
  UpdateRecurringTransferScheduleMutationVariables,
} from './generated/types';

const RecurringTransferScheduleFragmentFragmentDoc = gql`
  fragment recurringTransferScheduleFragment on RecurringTransferSchedule {
    id
    account {
      nickname
      type
      id
    }
    amountCents
    createdAt
    source {
      id
      accountType
      bankName
      descriptiveName
    }
    destination {
      id
      accountType
      bankName
      descriptiveName
    }
    interval
    nextTransferOn
    pausedAt
    removedAt
    scheduleStartOn
    updatedAt
    user {
      name
    }
  }
`;

export const RECURRING_TRANSFER_SCHEDULES: TypedDocumentNode<
  RecurringTransferSchedulesQuery,
  RecurringTransferSchedulesQueryVariables
> = gql`
  query RecurringTransferSchedules($accountSecureIds: [ID!]!) {
    recurringTransferSchedules(accountSecureIds: $accountSecureIds) {
      ...recurringTransferScheduleFragment
    }
  }
  ${RecurringTransferScheduleFragmentFragmentDoc}
`;

export const CREATE_RECURRING_TRANSFER_SCHEDULE: TypedDocumentNode<
  CreateRecurringTransferScheduleMutation,
  CreateRecurringTransferScheduleMutationVariables
> = gql`
  mutation CreateRecurringTransferSchedule($input: CreateRecurringTransferScheduleInput!) {
    createRecurringTransferSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;

export const UPDATE_RECURRING_TRANSFER_SCHEDULE: TypedDocumentNode<
  UpdateRecurringTransferScheduleMutation,
  UpdateRecurringTransferScheduleMutationVariables
> = gql`
  mutation UpdateRecurringTransferSchedule($input: UpdateRecurringTransferScheduleInput!) {
    updateRecurringTransferSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;

export const REMOVE_RECURRING_TRANSFER_SCHEDULE: TypedDocumentNode<
  RemoveRecurringTransferScheduleMutation,
  RemoveRecurringTransferScheduleMutationVariables
> = gql`
  mutation RemoveRecurringTransferSchedule($input: RemoveRecurringTransferScheduleInput!) {
    removeRecurringTransferSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;

// No screen sends this.
export const TOGGLE_RECURRING_TRANSFER_SCHEDULE: TypedDocumentNode<
  ToggleRecurringTransferScheduleMutation,
  ToggleRecurringTransferScheduleMutationVariables
> = gql`
  mutation ToggleRecurringTransferSchedule($input: ToggleRecurringTransferScheduleInput!) {
    toggleRecurringTransferSchedule(input: $input) {
      recurringTransferSchedule {
        ...recurringTransferScheduleFragment
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${RecurringTransferScheduleFragmentFragmentDoc}
  ${ErrorFragmentFragmentDoc}
`;
