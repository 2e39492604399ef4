import { gql, type TypedDocumentNode } from '@apollo/client';
import { MfaAttemptFragmentDoc } from './fragments';
import type {
  ChangeUserPasswordMutation,
  ChangeUserPasswordMutationVariables,
  ModifyAddressMutation,
  ModifyAddressMutationVariables,
  RequestUserPasswordResetMutation,
  RequestUserPasswordResetMutationVariables,
  UpdateUserMutation,
  UpdateUserMutationVariables,
} from './generated/types';

export const RESET_PASSWORD: TypedDocumentNode<
  RequestUserPasswordResetMutation,
  RequestUserPasswordResetMutationVariables
> = gql`
  mutation RequestUserPasswordReset($input: RequestUserPasswordResetInput!) {
    requestUserPasswordReset(input: $input) {
      errors {
        status
        detail
        code
      }
    }
  }
`;

export const UPDATE_PASSWORD: TypedDocumentNode<
  ChangeUserPasswordMutation,
  ChangeUserPasswordMutationVariables
> = gql`
  mutation ChangeUserPassword($input: ChangeUserPasswordInput!) {
    changeUserPassword(input: $input) {
      errors {
        status
        detail
        code
      }
      mfaAttempt {
        ...mfaAttempt
      }
    }
  }
  ${MfaAttemptFragmentDoc}
`;

export const UPDATE_USER: TypedDocumentNode<UpdateUserMutation, UpdateUserMutationVariables> = gql`
  mutation UpdateUser($input: UpdateUserInput!) {
    updateUser(input: $input) {
      user {
        firstName
        lastName
        email
        phoneNumber
      }
      errors {
        status
        detail
        code
      }
      mfaAttempt {
        ...mfaAttempt
      }
    }
  }
  ${MfaAttemptFragmentDoc}
`;

export const MODIFY_ADDRESS: TypedDocumentNode<
  ModifyAddressMutation,
  ModifyAddressMutationVariables
> = gql`
  mutation ModifyAddress($input: ModifyAddressInput!) {
    modifyAddress(input: $input) {
      address {
        id
        address1
        address2
        city
        state
        zipcode
        countryIsoCode
      }
      errors {
        detail
        code
        status
      }
    }
  }
`;
