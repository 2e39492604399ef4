/*
 * Lets the user enter an amount and choose how often to transfer it. It keeps no form state of its
 * own: the amount, its error and the transfer type come in as props, and changes go back through
 * callbacks. While the keyboard is up, the heading and the button are taken away to leave room for
 * the inputs.
 */
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Card } from '@/app/ui/cards/Card';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { useKeyboardHeight } from '@/app/ui/layout/useKeyboardHeight';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import {
  RecurringTransferScheduleInterval as Interval,
  strings,
  TransferActivityType,
} from '@/app/vocabulary';
import type { useProjectedAmount } from './useProjectedAmount';

const copy = strings.PROJECTION_SCREEN;
/**
 * The intervals and the one-time option come from two different vocabularies but share one
 * dropdown, so whoever receives the value must tell them apart before treating it as an interval.
 */
const TRANSFER_TYPES = [
  { label: 'Weekly', value: Interval.Weekly },
  { label: 'Biweekly', value: Interval.Biweekly },
  { label: 'Monthly', value: Interval.Monthly },
  { label: 'One Time', value: TransferActivityType.OneTime },
];

/**
 * Derived from the list above, so the type follows the options offered there.
 */
export type TransferType = (typeof TRANSFER_TYPES)[number]['value'];

interface ProjectionFormProps {
  /**
   * The complete result of the hook, which the parent must call itself, because it also needs the
   * amount for the chart and for submitting.
   */
  amount: ReturnType<typeof useProjectedAmount>;
  transferType: TransferType;
  onTransferTypeChange: (transferType: TransferType) => void;
  onSubmit: () => void;
}

export function ProjectionForm({
  amount,
  transferType,
  onTransferTypeChange,
  onSubmit,
}: ProjectionFormProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  // Any height above zero counts as open. The error hint does not depend on this, so a message can
  // appear while the user is still typing.
  const isKeyboardUp = useKeyboardHeight().keyboardHeight > 0;

  return (
    <Card mt1>
      {!isKeyboardUp && (
        <CustomText unmask large mb2>
          {copy.INPUT_LABEL}
        </CustomText>
      )}
      <Block row alignStart style={styles.inputs}>
        <Block style={styles.amount}>
          <CurrencyInput
            leftJustify
            showX={false}
            backgroundColor={colors.background}
            isError={Boolean(amount.error)}
            amountCents={amount.amountCents}
            onAmountCentsChange={amount.setAmountCents}
          />
        </Block>
        <Block style={styles.interval}>
          <Dropdown
            aria-label="Frequency"
            items={TRANSFER_TYPES}
            value={transferType}
            onSelectItem={({ value }) => onTransferTypeChange(value)}
            containerStyle={{ backgroundColor: colors.background }}
          />
        </Block>
      </Block>
      {amount.error ? <TextInputHint errorHint errorText={amount.error} /> : null}
      {!isKeyboardUp && <AppButton py1 title={copy.BUTTON} onPress={onSubmit} />}
    </Card>
  );
}

/**
 * The two widths are shares of the row, 45 to 55, with the larger one for the dropdown.
 */
const useStyles = makeStyles(({ sizes }) => ({
  inputs: { gap: sizes.base },
  amount: { flex: 45 },
  interval: { flex: 55 },
}));
