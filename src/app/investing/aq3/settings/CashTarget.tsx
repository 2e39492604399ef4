import { StyleSheet } from 'react-native';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import type { AutoInvestorSettings } from './useAutoInvestorSettings';

const copy = strings.AQ3_SETTINGS;

export function CashTarget({ settings }: { settings: AutoInvestorSettings }) {
  const { colors } = useTheme();
  const { amountCents, setAmountCents, saveCashTarget, isBusy, isLocked, sayLocked } = settings;

  return (
    <Block mx2 pt3 pb2>
      <CustomText unmask bold large mb1 role="heading">
        {copy.CASH_TARGET_LABEL}
      </CustomText>
      <CustomText unmask>{copy.CASH_TARGET}</CustomText>
      <Block row alignCenter mt2>
        <Block mr2 style={styles.field}>
          <CurrencyInput
            aria-label={copy.CASH_TARGET_LABEL}
            amountCents={amountCents}
            onAmountCentsChange={setAmountCents}
            onFocus={() => isLocked && sayLocked()}
          />
        </Block>
        <AppButton
          flex
          py1
          title={copy.BUTTON}
          loading={isBusy}
          onPress={isLocked ? sayLocked : saveCashTarget}
        />
      </Block>
      {isLocked && (
        <CustomText unmask italic mt1 color={colors.accent5}>
          {copy.DISABLED_MESSAGE}
        </CustomText>
      )}
    </Block>
  );
}

const styles = StyleSheet.create({ field: { width: 150 } });
