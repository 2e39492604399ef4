import EditIcon from 'lucide-react-native/icons/square-pen';
import { useRef } from 'react';
import { StyleSheet, View, type TextInputInstance } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { CurrencyInput, type CurrencyInputProps } from '../currency/CurrencyInput';
import { useFocusFlag } from '../text/useFocusFlag';

interface TypedAmountProps extends Pick<
  CurrencyInputProps,
  'amountCents' | 'onAmountCentsChange' | 'autoFocus'
> {
  shouldShowEditIcon: boolean;
}

/** The large amount typed on the system keyboard, with a pencil while it lacks the focus. */
export function TypedAmount({ shouldShowEditIcon, ...inputProps }: TypedAmountProps) {
  const { colors } = useTheme();
  const fieldRef = useRef<TextInputInstance>(null);
  const [isFocused, focusHandlers] = useFocusFlag();

  return (
    <View style={styles.row}>
      <CurrencyInput
        {...inputProps}
        {...focusHandlers}
        ref={fieldRef}
        jumbo
        showX={false}
        showDecimals={inputProps.amountCents !== 0}
        keyboardType="numeric"
        maxFontSizeMultiplier={1}
      />
      {shouldShowEditIcon && !isFocused && (
        <Block
          isTouchableOpacity
          aria-label="Edit amount"
          hitSlop={12}
          onPress={() => fieldRef.current?.focus()}
          style={styles.pencil}
        >
          <EditIcon size={20} strokeWidth={1.25} color={colors.bodyText} />
        </Block>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pencil: { position: 'absolute', right: -8 },
});
