import { useState } from 'react';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { Notification } from '@/app/ui/banners/Notification';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { useFieldOrder } from '@/app/ui/forms/useFieldOrder';
import { formatNorthAmerican } from '@/app/ui/inputs/phone/formatNorthAmerican';
import { AnalyticsEvent, Navigation, strings } from '@/app/vocabulary';
import { useKycEvent } from '../analytics/useKycEvent';
import { KYCKeys } from '../kyc-form/KYCKeys';
import { useKYC } from '../kyc-form/useKYC';
import { InformationStep } from '../layout/InformationStep';
import { useScrollToTopOnFocus } from '../layout/useScrollToTopOnFocus';
import { BirthDateFields } from './BirthDateFields';
import { formatSsn } from './formatSsn';
import type { PersonalForm } from './personalSchema';
import { usePersonalForm } from './usePersonalForm';

const { VERIFY_ACCOUNT } = strings;

const FIELDS = [
  KYCKeys.LegalFirstName,
  KYCKeys.LegalMiddleName,
  KYCKeys.LegalLastName,
  KYCKeys.PhoneNumber,
  KYCKeys.SSN,
  KYCKeys.BirthMonth,
  KYCKeys.BirthDay,
  KYCKeys.BirthYear,
];

export function VerifyInfo() {
  const { customerNeedsMoreInformation, updateKYCInfo } = useKYC();
  const moveOn = useMoveOn();
  const layoutRef = useScrollToTopOnFocus();
  const { control, handleSubmit, setFocus } = usePersonalForm();
  const { inOrder, toolbarArrows } = useFieldOrder(FIELDS, setFocus);
  const [isSsnShown, setIsSsnShown] = useState(false);
  useKycEvent(AnalyticsEvent.KYCStarted);

  function submit(values: PersonalForm) {
    updateKYCInfo(values);
    moveOn(Navigation.VerifyAddress);
  }

  const ssnField = inOrder(KYCKeys.SSN);

  return (
    <InformationStep
      ref={layoutRef}
      screen={Navigation.VerifyInfo}
      submitTitle={strings.BUTTON.CONTINUE}
      onSubmit={() => handleSubmit(submit)()}
      toolbarArrows={toolbarArrows}
    >
      {customerNeedsMoreInformation && (
        <Notification
          unmask
          isError={false}
          showIcon={false}
          corner={16}
          mb1
          message={strings.CREATE_ACCOUNT.RESUBMIT_INFO}
        />
      )}
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.LegalFirstName)}
        label={VERIFY_ACCOUNT.LEGAL_FIRST_NAME}
        autoCorrect={false}
        autoFocus
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.LegalMiddleName)}
        label={VERIFY_ACCOUNT.LEGAL_MIDDLE_NAME}
        labelDecorator={VERIFY_ACCOUNT.OPTIONAL}
        autoCorrect={false}
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.LegalLastName)}
        label={VERIFY_ACCOUNT.LEGAL_LAST_NAME}
        autoCorrect={false}
      />
      <FormTextInput
        control={control}
        {...inOrder(KYCKeys.PhoneNumber)}
        label={VERIFY_ACCOUNT.PHONE_NUMBER}
        format={formatNorthAmerican}
        keyboardType="number-pad"
        contextMenuHidden
      />
      <FormTextInput
        control={control}
        {...ssnField}
        label={VERIFY_ACCOUNT.SSN_OR_ITIN}
        format={formatSsn}
        keyboardType="number-pad"
        autoComplete="off"
        secureTextEntry={!isSsnShown}
        onFocus={() => {
          ssnField.onFocus();
          setIsSsnShown(true);
        }}
        onBlur={() => setIsSsnShown(false)}
      />
      <BirthDateFields control={control} inOrder={inOrder} />
    </InformationStep>
  );
}
