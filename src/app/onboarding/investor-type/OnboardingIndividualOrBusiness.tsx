import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useOfferSignOut } from '@/app/frame/support/useOfferSignOut';
import { useUpdateDwollaCustomer } from '@/app/identity/customer/useUpdateDwollaCustomer';
import { customerIdInput } from '@/app/identity/customer/verifiedCustomerInput';
import { useKYC } from '@/app/identity/kyc-form/useKYC';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { CustomerCategory, Entity, strings } from '@/app/vocabulary';
import { BorderButton } from '../steps/BorderButton';
import { ChoiceStep } from '../steps/ChoiceStep';
import { useStepSubmit } from '../steps/useStepSubmit';

const copy = strings.SIGN_UP.INDIVIDUAL_OR_BUSINESS;

const CATEGORIES = {
  [Entity.Individual]: CustomerCategory.Individual,
  [Entity.Business]: CustomerCategory.Business,
};

export function OnboardingIndividualOrBusiness() {
  const { customerId } = useAccounts();
  const { entityType, setEntityType } = useSignUpForm();
  const { setIsBusiness } = useKYC();
  const offerSignOut = useOfferSignOut();
  const { updateDwollaCustomer } = useUpdateDwollaCustomer();
  const { submitStep, busy } = useStepSubmit();

  const choose = (entity: Entity) =>
    submitStep(async () => {
      setEntityType(entity);
      const dwollaCustomerInput = { id: customerIdInput(customerId), category: CATEGORIES[entity] };
      await updateDwollaCustomer({ variables: { input: { dwollaCustomerInput } } });
      setIsBusiness(entity === Entity.Business);
    });

  return (
    <ChoiceStep
      message={copy.CHAT_MESSAGE}
      loading={busy}
      headerLeftComponent={null}
      headerRightComponent={<CloseButton onPress={offerSignOut} />}
    >
      <BorderButton
        testID="individualButton"
        title={copy.INDIVIDUAL_BUTTON}
        selected={entityType === Entity.Individual}
        onPress={() => choose(Entity.Individual)}
      />
      <BorderButton
        testID="businessButton"
        title={copy.BUSINESS_BUTTON}
        subTitle={copy.NEED_INFORMATION}
        selected={entityType === Entity.Business}
        onPress={() => choose(Entity.Business)}
      />
    </ChoiceStep>
  );
}
