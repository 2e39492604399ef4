import { View } from 'react-native';
import { formatCents } from '@/app/ui/format/formatCents';
import { CustomText } from '@/app/ui/text/CustomText';
import { useAnnouncement } from '@/app/ui/text/useAnnouncement';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Caret } from '../text/Caret';
import { HiddenField } from '../text/HiddenField';
import { fieldName, splitFrameProps, type TextInputProps } from '../text/TextInput';
import { TextInputContainer } from '../text/TextInputContainer';
import { useFocusFlag } from '../text/useFocusFlag';
import { useInputStyles } from '../text/useInputStyles';
import { readTypedCents } from './readTypedCents';
import { useTypedAmount } from './useTypedAmount';

const JUMBO_FONT_SIZE = 40;

export interface CurrencyInputProps extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  amountCents: number;
  onAmountCentsChange: (amountCents: number) => void;
  /** The large form, with no border, on the page's own background. */
  jumbo?: boolean;
  /** "small" draws a small raised sign before the amount. */
  dollarSign?: 'small' | 'inline';
  /** False shows "$0", whatever the amount. */
  showDecimals?: boolean;
  /** The amount is being typed already, in another field, and is typed on here. */
  isTyped?: boolean;
  onSubmit?: () => void;
}

/**
 * An amount typed in cents: 5, 0, 0 reads $0.05, $0.50, $5.00. The first digit of each visit to the field
 * replaces the amount that was there.
 */
export function CurrencyInput({
  amountCents,
  onAmountCentsChange,
  jumbo,
  dollarSign,
  showDecimals = true,
  showX = true,
  isTyped: isTypedElsewhere,
  onSubmit,
  style,
  ...props
}: CurrencyInputProps) {
  const { colors, sizes } = useTheme();
  const inputStyles = useInputStyles();
  const styles = useStyles();
  const [frameProps, fieldProps] = splitFrameProps(props);
  const [isFocused, focusHandlers] = useFocusFlag(props);
  const typing = useTypedAmount(amountCents);
  const isTyped = isTypedElsewhere || typing.isTyped;

  const amount = showDecimals ? formatCents(amountCents) : '$0';
  const color = amount === '$0.00' ? colors.bodyTextLight : colors.bodyText;

  function enter(cents: number) {
    typing.note(cents);
    onAmountCentsChange(cents);
  }

  function reportAmount(text: string) {
    const cents = readTypedCents(text);
    if (cents !== null) enter(cents);
  }

  return (
    <TextInputContainer
      {...frameProps}
      isFocused={isFocused}
      jumbo={jumbo}
      showBorder={!jumbo}
      showX={showX}
      onXPress={() => onAmountCentsChange(0)}
    >
      {isFocused && <SpokenAmount amount={amount} />}
      <View style={[inputStyles.inputContainer, props.leftJustify ? styles.left : styles.right]}>
        {dollarSign === 'small' && (
          <CustomText unmask defaultLineHeight color={color} style={styles.smallSign}>
            $
          </CustomText>
        )}
        <CustomText
          defaultLineHeight
          bold={jumbo}
          numberOfLines={1}
          maxFontSizeMultiplier={props.maxFontSizeMultiplier ?? sizes.maxFontMultiplier}
          style={[inputStyles.input, { color }, jumbo && styles.jumbo, style]}
        >
          {dollarSign === 'small' ? amount.slice(1) : amount}
        </CustomText>
        {isFocused && <Caret height={(jumbo ? JUMBO_FONT_SIZE : sizes.inputText) + 4} />}
      </View>
      <HiddenField
        testID="currencyInput"
        aria-label={fieldName(props) ?? 'Amount'}
        contextMenuHidden
        onSubmitEditing={() => onSubmit?.()}
        {...fieldProps}
        onFocus={(event) => {
          typing.begin();
          focusHandlers.onFocus(event);
        }}
        onBlur={(event) => {
          typing.end();
          focusHandlers.onBlur(event);
        }}
        // Empty under any other amount, so that the first digit begins a new one on every phone.
        value={isTyped && amountCents > 0 ? String(amountCents) : ''}
        onKeyPress={({ nativeEvent }) => {
          if (nativeEvent.key === 'Backspace' && typing.takesKeys() && !isTyped) enter(0);
        }}
        onChangeText={reportAmount}
      />
    </TextInputContainer>
  );
}

/**
 * The field itself holds bare digits, which read as a hundred times the amount. A component of its
 * own, because the amount must come before the frame's error line, which it would cut short.
 */
function SpokenAmount({ amount }: { amount: string }) {
  useAnnouncement(amount, { interrupts: true });
  return null;
}

const useStyles = makeStyles(() => ({
  left: { flexDirection: 'row', justifyContent: 'flex-start' },
  right: { flexDirection: 'row', justifyContent: 'flex-end' },
  jumbo: { fontSize: JUMBO_FONT_SIZE },
  smallSign: { fontSize: 9, marginRight: 1 },
}));
