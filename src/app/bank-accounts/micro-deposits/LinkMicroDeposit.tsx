import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { AccountTypeChoice } from './AccountTypeChoice';
import { bankNumbersSchema, type BankNumbers } from './bankNumbersSchema';
import { useLinkByMicroDeposits } from './useLinkByMicroDeposits';

const { LINK_MICRODEPOSITS, BUTTON } = strings;

export function LinkMicroDeposit() {
  const { linkBank, busy } = useLinkByMicroDeposits();
  const { control, handleSubmit, setFocus } = useForm<BankNumbers>({
    resolver: zodResolver(bankNumbersSchema),
    defaultValues: { accountType: 'checking', routingNumber: '', accountNumber: '' },
    mode: 'onTouched',
  });
  const submit = handleSubmit(linkBank);

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.LinkMicroDeposit)}
      loading={busy}
      lockBottomButton
      pinnedBottomComponent={
        <AppButton py1 testID="submitButton" title={BUTTON.SUBMIT} onPress={submit} />
      }
      toolbarButton={
        <ToolbarButton testID="toolbarSubmit" title={BUTTON.SUBMIT} onPress={submit} />
      }
    >
      <CustomText unmask small mt1>
        {LINK_MICRODEPOSITS.BODY_MESSAGE}
      </CustomText>
      <AccountTypeChoice control={control} />
      <FormTextInput
        control={control}
        name="routingNumber"
        testID="routingInput"
        label={LINK_MICRODEPOSITS.ROUTING_INPUT_LABEL}
        bold
        mask="[999999999]"
        keyboardType="numeric"
        returnKeyType="next"
        onSubmitEditing={() => setFocus('accountNumber')}
      />
      <Block mt1>
        <FormTextInput
          control={control}
          name="accountNumber"
          testID="accountInput"
          label={LINK_MICRODEPOSITS.ACCOUNT_INPUT_LABEL}
          bold
          mask="[00000000000000000]"
          keyboardType="numeric"
        />
      </Block>
    </ScreenLayout>
  );
}
