import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { DollarText } from '@/app/ui/format/DollarText';
import { BackButton } from '@/app/ui/header/BackButton';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { PageIndicator } from '@/app/ui/layout/PageIndicator';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { AnalyticsEvent, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useWizardEvents } from '../useWizardEvents';
import { WizardConstants } from '../WizardConstants';
import { useAddressPrompt } from './useAddressPrompt';
import { startAmountCents, wizardAmountError } from './wizardAmountRules';

export function ChooseAmount() {
  const { availableBalanceCents = 0 } = useRouteParams(Navigation.ChooseAmount);
  const navigation = useAppNavigation();
  const { setStoredActiveInvestment } = useAccounts();
  const { sendWizardEvent } = useWizardEvents();
  const { limitedFontScale } = useFontScale();
  useAddressPrompt();

  // Null until the user types or continues, so that the screen never opens on a complaint.
  const [enteredCents, setEnteredCents] = useState<number | null>(null);
  const amountCents = enteredCents ?? startAmountCents(availableBalanceCents);
  const error = wizardAmountError(amountCents, availableBalanceCents);
  const shownError = enteredCents === null ? undefined : error;

  function viewStrategies() {
    setEnteredCents(amountCents);
    if (error) return;
    sendWizardEvent(AnalyticsEvent.ViewStrategies);
    setStoredActiveInvestment({ investingAmountCents: amountCents });
    navigation.navigate(Navigation.ChooseRisk);
  }
  const next = {
    testID: 'viewStrategiesButton',
    title: strings.BUTTON.CONTINUE,
    onPress: viewStrategies,
  };

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ChooseAmount)}
      lockBottomButton
      toolbarButton={<ToolbarButton {...next} />}
      pinnedBottomComponent={<AppButton py1 {...next} />}
    >
      <PageIndicator count={WizardConstants.INVESTMENT_WIZARD_PAGE_COUNT} index={0} />
      <Block row alignCenter justifyBetween divider mt3 pb2>
        <CustomText unmask light containerStyle={styles.balanceLabel}>
          {strings.DASHBOARD.BALANCE_LABEL}
        </CustomText>
        <DollarText
          ml2
          fontSize={20}
          maxFontSizeMultiplier={2}
          amountCents={availableBalanceCents}
        />
      </Block>
      <CustomText unmask large medium mt3 mb2>
        {strings.INVESTMENT.HOW_MUCH}
      </CustomText>
      <Block alignEnd>
        <Block style={{ width: `${50 * limitedFontScale}%` }}>
          <CurrencyInput
            autoFocus
            testID="investInput"
            showX={false}
            isError={Boolean(shownError)}
            amountCents={amountCents}
            onAmountCentsChange={setEnteredCents}
          />
        </Block>
        {shownError ? (
          <TextInputHint errorHint errorText={shownError} />
        ) : (
          <CustomText unmask small italic light right mt1 maxFontSizeMultiplier={1.4}>
            {strings.INVESTMENT.INCREMENT_HINT}
          </CustomText>
        )}
      </Block>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({ balanceLabel: { maxWidth: 150 } });
