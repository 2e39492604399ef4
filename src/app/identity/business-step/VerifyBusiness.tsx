import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import type { DropdownHandle } from '@/app/ui/controls/dropdown/Dropdown';
import { FormDropdown } from '@/app/ui/forms/FormDropdown';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { requiredText } from '@/app/ui/forms/requiredText';
import { AnalyticsEvent, CustomerCategory, Navigation, strings } from '@/app/vocabulary';
import { useKycEvent } from '../analytics/useKycEvent';
import { useSubmitKycForm } from '../customer/useSubmitKycForm';
import { KYCKeys } from '../kyc-form/KYCKeys';
import { useKYC } from '../kyc-form/useKYC';
import { InformationStep } from '../layout/InformationStep';
import { Businesses } from './Businesses';

const { VERIFY_ACCOUNT } = strings;

const businessSchema = z.object({
  businessName: requiredText,
  ein: requiredText,
  businessClassification: requiredText,
  businessType: requiredText,
});

export function VerifyBusiness() {
  const { businessName, ein, businessClassification, businessType, updateKYCInfo } = useKYC();
  const { submitKycForm, submitting } = useSubmitKycForm(CustomerCategory.Business);
  const classificationRef = useRef<DropdownHandle>(null);
  useKycEvent(AnalyticsEvent.KYCBusinessInfoScreen);

  const { control, handleSubmit, getValues, setFocus } = useForm({
    resolver: zodResolver(businessSchema),
    defaultValues: { businessName, ein, businessClassification, businessType },
    mode: 'onTouched',
  });

  function send(values: z.infer<typeof businessSchema>) {
    updateKYCInfo(values);
    void submitKycForm(values);
  }

  return (
    <InformationStep
      screen={Navigation.VerifyBusiness}
      submitTitle={VERIFY_ACCOUNT.SUBMIT_BUTTON}
      onSubmit={() => handleSubmit(send)()}
      submitting={submitting}
      onBack={() => updateKYCInfo(getValues())}
      offersSupport
    >
      <FormTextInput
        control={control}
        name={KYCKeys.BusinessName}
        label={VERIFY_ACCOUNT.BUSINESS_NAME}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus(KYCKeys.BusinessEin)}
      />
      <FormTextInput
        control={control}
        name={KYCKeys.BusinessEin}
        label={VERIFY_ACCOUNT.BUSINESS_EIN}
        mask="[00]-[0000000]"
        returnKeyType="next"
        onSubmitEditing={() => classificationRef.current?.focus()}
      />
      <FormDropdown
        ref={classificationRef}
        control={control}
        name={KYCKeys.BusinessClassification}
        label={VERIFY_ACCOUNT.BUSINESS_CLASSIFICATION}
        items={Businesses.businessClassifications}
      />
      <FormDropdown
        control={control}
        name={KYCKeys.BusinessType}
        label={VERIFY_ACCOUNT.BUSINESS_TYPE}
        items={Businesses.businessTypes}
      />
    </InformationStep>
  );
}
