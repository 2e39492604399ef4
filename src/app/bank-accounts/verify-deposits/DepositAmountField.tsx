import { useController, type Control } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { Hidden } from '@/platform/observability';
import type { DepositAmounts } from './depositAmountsSchema';

interface DepositAmountFieldProps {
  control: Control<DepositAmounts>;
  name: keyof DepositAmounts;
  label: string;
}

export function DepositAmountField({ control, name, label }: DepositAmountFieldProps) {
  const { field, fieldState } = useController({ control, name });
  const { value, onChange, onBlur } = field;
  const error = fieldState.error?.message;

  return (
    <Block mt2>
      <CustomText unmask bold mb1 defaultLineHeight>
        {label}
      </CustomText>
      {/* Session replay masks other amounts. These prove who owns the bank, so it leaves them out. */}
      <Hidden style={styles.input}>
        <CurrencyInput
          testID={name}
          aria-label={label}
          leftJustify
          autoCorrect={false}
          maxFontSizeMultiplier={2}
          amountCents={value}
          onAmountCentsChange={onChange}
          onBlur={onBlur}
          isError={Boolean(error)}
        />
      </Hidden>
      <TextInputHint errorHint errorText={error} />
    </Block>
  );
}

const styles = StyleSheet.create({ input: { width: 140 } });
