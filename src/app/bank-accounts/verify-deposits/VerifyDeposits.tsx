import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useParseError } from '@/app/frame/errors/useParseError';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';
import { DepositAmountField } from './DepositAmountField';
import { depositAmountsSchema } from './depositAmountsSchema';
import { useVerifyDeposits } from './useVerifyDeposits';

const { MANAGE_ACCOUNTS, VERIFY_DEPOSITS } = strings;

export function VerifyDeposits() {
  const { verifyDeposits, busy } = useVerifyDeposits();
  const { parseAndLogError } = useParseError(Navigation.VerifyDeposits);
  const { control, handleSubmit } = useForm({
    resolver: zodResolver(depositAmountsSchema),
    defaultValues: { amount1Cents: 0, amount2Cents: 0 },
    mode: 'onTouched',
  });
  const action = {
    title: VERIFY_DEPOSITS.VERIFY_MICRO_DEPOSITS,
    onPress: handleSubmit(verifyDeposits),
  };

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.VerifyDeposits)}
      loading={busy}
      lockBottomButton
      pinnedBottomComponent={
        <AppButton py1 testID="verifyMicroDepositButton" loading={busy} {...action} />
      }
      toolbarButton={<ToolbarButton {...action} />}
    >
      <CustomText unmask small my1>
        {MANAGE_ACCOUNTS.MICRO_DEPOSIT_DESCRIPTION}
        <CustomText
          noContainer
          small
          bold
          underline
          onPress={() => supportChat.presentMessageComposer().catch(parseAndLogError)}
        >
          {MANAGE_ACCOUNTS.MICRO_DEPOSIT_CUSTOMER_SUPPORT}
        </CustomText>
      </CustomText>
      <DepositAmountField
        control={control}
        name="amount1Cents"
        label={MANAGE_ACCOUNTS.MICRO_DEPOSIT_MESSAGE1}
      />
      <DepositAmountField
        control={control}
        name="amount2Cents"
        label={MANAGE_ACCOUNTS.MICRO_DEPOSIT_MESSAGE2}
      />
    </ScreenLayout>
  );
}
