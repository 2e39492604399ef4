import { gql, type TypedDocumentNode } from '@apollo/client';
import { ErrorFragmentFragmentDoc } from './fragments';
import type {
  CreatePushNotificationSubscriptionConfigurationMutation,
  CreatePushNotificationSubscriptionConfigurationMutationVariables,
  GetConfigurationValueQuery,
  GetConfigurationValueQueryVariables,
  GetUiInteractionsQuery,
  GetUiInteractionsQueryVariables,
  IntercomDigestQuery,
  IntercomDigestQueryVariables,
  PushNotificationSubscriptionConfigurationQuery,
  PushNotificationSubscriptionConfigurationQueryVariables,
  RecordAffiliateEventMutation,
  RecordAffiliateEventMutationVariables,
  RecordUiInteractionMutation,
  RecordUiInteractionMutationVariables,
  UpdatePushNotificationSubscriptionConfigurationMutation,
  UpdatePushNotificationSubscriptionConfigurationMutationVariables,
} from './generated/types';

const PushNotificationSubscriptionConfigurationFragmentDoc = gql`
  fragment pushNotificationSubscriptionConfiguration on PushNotificationSubscriptionConfiguration {
    id
    subscribedToNews
    subscribedToBonuses
    subscribedToErrors
    subscribedToMilestones
    subscribedToSummaries
    subscribedToTransfers
  }
`;

export const GET_UI_INTERACTIONS: TypedDocumentNode<
  GetUiInteractionsQuery,
  GetUiInteractionsQueryVariables
> = gql`
  query GetUiInteractions($accountSecureId: ID, $interactions: [UiInteractionName!]!) {
    uiInteractions(accountSecureId: $accountSecureId, interactions: $interactions) {
      id
      interaction
      userId
      accountSecureId
      createdAt
      updatedAt
    }
  }
`;

export const RECORD_UI_INTERACTION: TypedDocumentNode<
  RecordUiInteractionMutation,
  RecordUiInteractionMutationVariables
> = gql`
  mutation RecordUiInteraction($input: RecordUiInteractionInput!) {
    recordUiInteraction(input: $input) {
      uiInteraction {
        id
        interaction
        userId
        accountSecureId
        createdAt
        updatedAt
      }
      errors {
        detail
        code
        status
      }
    }
  }
`;

export const GET_CONFIGURATION_VALUE: TypedDocumentNode<
  GetConfigurationValueQuery,
  GetConfigurationValueQueryVariables
> = gql`
  query GetConfigurationValue($input: ID!) {
    configuration(key: $input)
  }
`;

export const GET_INTERCOM_DIGEST: TypedDocumentNode<
  IntercomDigestQuery,
  IntercomDigestQueryVariables
> = gql`
  query IntercomDigest($input: OperatingSystem!) {
    intercomDigest(operatingSystem: $input)
  }
`;

export const RECORD_AFFILIATE_EVENT: TypedDocumentNode<
  RecordAffiliateEventMutation,
  RecordAffiliateEventMutationVariables
> = gql`
  mutation RecordAffiliateEvent($input: RecordAffiliateEventInput!) {
    recordAffiliateEvent(input: $input) {
      affiliateEvent {
        id
      }
      errors {
        ...errorFragment
      }
    }
  }
  ${ErrorFragmentFragmentDoc}
`;

export const PUSH_NOTIFICATION_CONFIG: TypedDocumentNode<
  PushNotificationSubscriptionConfigurationQuery,
  PushNotificationSubscriptionConfigurationQueryVariables
> = gql`
  query PushNotificationSubscriptionConfiguration {
    pushNotificationSubscriptionConfigurationForCurrentUser {
      ...pushNotificationSubscriptionConfiguration
    }
  }
  ${PushNotificationSubscriptionConfigurationFragmentDoc}
`;

export const CREATE_PUSH_NOTIFICATION_CONFIG: TypedDocumentNode<
  CreatePushNotificationSubscriptionConfigurationMutation,
  CreatePushNotificationSubscriptionConfigurationMutationVariables
> = gql`
  mutation CreatePushNotificationSubscriptionConfiguration(
    $input: CreatePushNotificationSubscriptionConfigurationInput!
  ) {
    createPushNotificationSubscriptionConfiguration(input: $input) {
      pushNotificationSubscriptionConfiguration {
        ...pushNotificationSubscriptionConfiguration
      }
      errors {
        status
        detail
        code
      }
    }
  }
  ${PushNotificationSubscriptionConfigurationFragmentDoc}
`;

export const UPDATE_PUSH_NOTIFICATION_CONFIG: TypedDocumentNode<
  UpdatePushNotificationSubscriptionConfigurationMutation,
  UpdatePushNotificationSubscriptionConfigurationMutationVariables
> = gql`
  mutation UpdatePushNotificationSubscriptionConfiguration(
    $input: UpdatePushNotificationSubscriptionConfigurationInput!
  ) {
    updatePushNotificationSubscriptionConfiguration(input: $input) {
      pushNotificationSubscriptionConfiguration {
        ...pushNotificationSubscriptionConfiguration
      }
      errors {
        status
        detail
        code
      }
    }
  }
  ${PushNotificationSubscriptionConfigurationFragmentDoc}
`;
