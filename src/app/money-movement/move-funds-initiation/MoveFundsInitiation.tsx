import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { BackButton } from '@/app/ui/header/BackButton';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { AppConstants, Navigation, strings } from '@/app/vocabulary';
import { useFundsTransferTargets } from '../targets/useFundsTransferTargets';
import { TransferAndInvestmentsPendant } from '../transfers-and-investments/TransferAndInvestmentsPendant';

const PRESET_CENTS = [10_000, 20_000, 50_000, 100_000] as const;
const ACCREDITED_PRESET_CENTS = [50_000, 100_000, 250_000, 500_000] as const;
const MAXIMUM_CENTS = AppConstants.MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS;

function amountError(amountCents: number) {
  if (amountCents < 1) return 'Please enter how much money you want to move.';
  return amountCents > MAXIMUM_CENTS ? 'Amount exceeds maximum transfer limit.' : undefined;
}

export function MoveFundsInitiation() {
  const { showBackButton = true } = useRouteParams(Navigation.MoveFundsInitiation);
  const { accredited, setStoredFundsTransfer } = useAccounts();
  const { fundsTransferTargets } = useFundsTransferTargets();
  const { canGoToNextStep, goToNextStep } = useFlow();

  const presets = accredited ? ACCREDITED_PRESET_CENTS : PRESET_CENTS;
  const [amountCents, setAmountCents] = useState<number>(presets[0]);
  const error = amountError(amountCents);

  // A new function for each amount would draw both buttons again at every key.
  const submit = useStableCallback(() => {
    if (error) return;
    const bank = fundsTransferTargets?.find(({ external }) => external)?.fromBankAccount;
    setStoredFundsTransfer({
      amountCents,
      fromBankAccountId: bank?.id,
      fromAccountDescription: bank?.descriptiveName ?? undefined,
      fromAccountType: bank?.accountType ?? undefined,
    });

    if (canGoToNextStep) goToNextStep();
    else console.log('MoveFundsInitiation has no next step in flow');
  });

  return (
    <ScreenLayout
      testID="MoveFundsInitiation"
      headerLeftComponent={
        showBackButton && <BackButton onPress={() => setStoredFundsTransfer(null)} />
      }
      headerRightComponent={<TransferAndInvestmentsPendant />}
      fullBleed
      lockBottomButton
      toolbarButton={
        <ToolbarButton
          testID="continueToolbarButton"
          title={strings.TRANSFERS.CONTINUE}
          onPress={submit}
        />
      }
      pinnedBottomComponent={
        <AppButton py1 testID="continueButton" title="Move Money" onPress={submit} />
      }
    >
      <Block flex justifyCenter>
        <CenteredCurrencyInput
          numberPad
          amountCents={amountCents}
          amountCentsError={error}
          buttonValuesInCents={presets}
          maxValue={MAXIMUM_CENTS}
          setFieldValue={setAmountCents}
        />
      </Block>
    </ScreenLayout>
  );
}
