import { useParseError } from '@/app/frame/errors/useParseError';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { FormDropdown } from '@/app/ui/forms/FormDropdown';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { useFieldOrder } from '@/app/ui/forms/useFieldOrder';
import { AnalyticsEvent, CustomerCategory, Navigation, strings } from '@/app/vocabulary';
import { useKycEvent } from '../analytics/useKycEvent';
import { Countries } from '../countries/Countries';
import { useSubmitKycForm } from '../customer/useSubmitKycForm';
import { KYCKeys } from '../kyc-form/KYCKeys';
import { useKYC } from '../kyc-form/useKYC';
import { InformationStep } from '../layout/InformationStep';
import type { AddressForm } from './addressSchema';
import { FIELDS, useAddressForm } from './useAddressForm';

const { VERIFY_ACCOUNT } = strings;

const NARROW = { width: '60%' } as const;

export function VerifyAddress() {
  const { isBusiness, updateKYCInfo } = useKYC();
  const moveOn = useMoveOn();
  const { parseAndLogError } = useParseError();
  const { submitKycForm, submitting } = useSubmitKycForm(
    CustomerCategory.Individual,
    parseAndLogError,
  );
  useKycEvent(AnalyticsEvent.KYCAddressScreen);

  const { control, handleSubmit, getValues, setFocus } = useAddressForm();
  const { inOrder, toolbarArrows } = useFieldOrder(FIELDS, setFocus);

  function submit(values: AddressForm) {
    updateKYCInfo(values);
    if (isBusiness) moveOn(Navigation.VerifyBusiness);
    else void submitKycForm(values);
  }

  return (
    <InformationStep
      screen={Navigation.VerifyAddress}
      submitTitle={isBusiness ? strings.BUTTON.CONTINUE : VERIFY_ACCOUNT.SUBMIT_BUTTON}
      onSubmit={() => handleSubmit(submit)()}
      submitting={submitting}
      onBack={() => updateKYCInfo(getValues())}
      toolbarArrows={toolbarArrows}
      offersSupport
    >
      <FormDropdown
        control={control}
        name={KYCKeys.CountryIsoCode}
        label={strings.CREATE_ACCOUNT.COUNTRY}
        items={Countries.dropDownItems}
        searchable
        autoScroll
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.Address)}
        label={VERIFY_ACCOUNT.ADDRESS}
        // React Native turns "address-line1" and "address-line2" into Android's hints for the state and
        // the city.
        autoComplete="street-address"
        textContentType="streetAddressLine1"
        autoFocus
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.Apartment)}
        label={VERIFY_ACCOUNT.APT_SUITE_ETC}
        labelDecorator={VERIFY_ACCOUNT.OPTIONAL}
        textContentType="streetAddressLine2"
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.ZipCode)}
        label={VERIFY_ACCOUNT.ZIP_POSTAL_CODE}
        keyboardType="number-pad"
        autoComplete="postal-code"
        containerStyle={NARROW}
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.City)}
        label={VERIFY_ACCOUNT.CITY}
        textContentType="addressCity"
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.State)}
        label={VERIFY_ACCOUNT.STATE}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={2}
        containerStyle={NARROW}
      />
    </InformationStep>
  );
}
