import { gql, type TypedDocumentNode } from '@apollo/client';
import type {
  ModifyAccreditationMutation,
  ModifyAccreditationMutationVariables,
  ModifyAddressForOnboardingUserMutation,
  ModifyAddressForOnboardingUserMutationVariables,
  OnboardingNextStepsQuery,
  OnboardingNextStepsQueryVariables,
  RegisterOnboardingUserMutation,
  RegisterOnboardingUserMutationVariables,
} from './generated/types';

export const REGISTER_ONBOARDING_USER: TypedDocumentNode<
  RegisterOnboardingUserMutation,
  RegisterOnboardingUserMutationVariables
> = gql`
  mutation RegisterOnboardingUser($input: RegisterOnboardingUserInput!) {
    registerOnboardingUser(input: $input) {
      user {
        id
        email
        uuid
        myAccounts {
          id
          type
        }
      }
      jwt
      errors {
        code
        status
        detail
      }
    }
  }
`;

export const MODIFY_ACCREDITATION: TypedDocumentNode<
  ModifyAccreditationMutation,
  ModifyAccreditationMutationVariables
> = gql`
  mutation ModifyAccreditation($input: ModifyAccreditationInput!) {
    modifyAccreditation(input: $input) {
      errors {
        detail
        status
        code
      }
    }
  }
`;

export const MODIFY_ADDRESS_FOR_ONBOARDING_USER: TypedDocumentNode<
  ModifyAddressForOnboardingUserMutation,
  ModifyAddressForOnboardingUserMutationVariables
> = gql`
  mutation ModifyAddressForOnboardingUser(
    $userInput: ModifyAddressInput!
    $customerInput: ModifyAddressInput!
  ) {
    userAddress: modifyAddress(input: $userInput) {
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
    customerAddress: modifyAddress(input: $customerInput) {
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

export const ONBOARDING_NEXT_STEPS: TypedDocumentNode<
  OnboardingNextStepsQuery,
  OnboardingNextStepsQueryVariables
> = gql`
  query OnboardingNextSteps {
    onboardingNextSteps {
      emailVerified
      smsVerified
      countryZipProvided
      addedFunds
      madeInvestment
    }
  }
`;
