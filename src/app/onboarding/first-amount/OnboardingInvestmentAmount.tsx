import { StyleSheet, View } from 'react-native';
import { CenteredCurrencyInput } from '@/app/ui/inputs/centered-currency/CenteredCurrencyInput';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';
import { ContinueStep } from '../steps/ContinueStep';
import { useFirstAmount } from './useFirstAmount';
import { usePrepareInvestment } from './usePrepareInvestment';

const { CHAT_MESSAGE, CHAT_INSERT } = strings.ONBOARDING_TRANSFER_FUNDS;

export function OnboardingInvestmentAmount() {
  const amount = useFirstAmount();
  const { submit, loading, refresh } = usePrepareInvestment(amount);

  return (
    <ContinueStep
      testID="transferFundsScreen"
      message={formatString(
        CHAT_MESSAGE,
        <CustomText unmask noContainer inverseColors defaultLineHeight lightItalic>
          {CHAT_INSERT}
        </CustomText>,
      )}
      showSupportLink={false}
      loading={loading}
      refreshCallback={refresh}
      onContinue={submit}
    >
      <View style={styles.input}>
        <CenteredCurrencyInput
          showMinimumInvestmentHint
          amountCents={amount.amountCents}
          amountCentsError={amount.error}
          minimumCents={amount.minimumCents}
          buttonValuesInCents={amount.presetsCents}
          setFieldValue={amount.changeAmount}
        />
      </View>
    </ContinueStep>
  );
}

// The input brings its own side inset, and its presets need all the width of a narrow phone.
const styles = StyleSheet.create({ input: { marginHorizontal: -16 } });
