import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { TransferAndInvestmentsPendant } from '@/app/money-movement/transfers-and-investments/TransferAndInvestmentsPendant';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { BackButton } from '@/app/ui/header/BackButton';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { AppConstants, Navigation, strings } from '@/app/vocabulary';
import { padAmountError } from '../amountRules';
import { useDraftAmount } from '../useDraftAmount';
import { useInvestmentStep } from '../useInvestmentStep';

const { CONTINUE } = strings.INVESTMENT_FLOW;
const PRESETS_CENTS = [10_000, 20_000, 50_000, 100_000];
const ACCREDITED_PRESETS_CENTS = [50_000, 100_000, 250_000, 500_000];

export function InvestmentAmount() {
  const { accredited } = useAccounts();
  const { draft, updateDraft, moveOn } = useInvestmentStep();
  const [amountCents, setAmountCents] = useDraftAmount(draft.amountCents);
  const [isTouched, setIsTouched] = useState(false);
  const error = padAmountError(amountCents);

  function changeAmount(cents: number) {
    setIsTouched(true);
    setAmountCents(cents);
  }

  // A new function for each amount would draw both buttons again at every key.
  const handleContinue = useStableCallback(() => {
    setIsTouched(true);
    if (error) return;
    updateDraft({ amountCents });
    moveOn(Navigation.InvestmentConfiguration);
  });

  return (
    <ScreenLayout
      fullBleed
      lockBottomButton
      headerLeftComponent={<BackButton />}
      headerRightComponent={<TransferAndInvestmentsPendant />}
      toolbarButton={<ToolbarButton title={CONTINUE} onPress={handleContinue} />}
      pinnedBottomComponent={<AppButton py1 title={CONTINUE} onPress={handleContinue} />}
      contentStyle={{ paddingBottom: 0 }}
    >
      <Block flex justifyCenter>
        <CenteredCurrencyInput
          numberPad
          amountCents={amountCents}
          setFieldValue={changeAmount}
          amountCentsError={isTouched ? error : undefined}
          buttonValuesInCents={accredited ? ACCREDITED_PRESETS_CENTS : PRESETS_CENTS}
          maxValue={AppConstants.MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS}
        />
      </Block>
    </ScreenLayout>
  );
}
