import { StyleSheet, TextInput as NativeTextInput } from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { NativeFieldProps } from './TextInput';
import { useCaretAtEnd } from './useCaretAtEnd';
import { useInputStyles } from './useInputStyles';

/** An invisible digit field that covers its parent, for inputs that draw the digits themselves. */
export function HiddenField({ value, style, ...fieldProps }: NativeFieldProps & { value: string }) {
  const { colors, sizes } = useTheme();
  const styles = useInputStyles();
  const caretProps = useCaretAtEnd(value);

  return (
    <NativeTextInput
      value={value}
      keyboardType="number-pad"
      keyboardAppearance={colors.keyboardAppearance}
      maxFontSizeMultiplier={sizes.maxFontMultiplier}
      autoComplete="off"
      caretHidden
      selectionColor={colors.clear}
      {...caretProps}
      {...fieldProps}
      style={[styles.input, style, StyleSheet.absoluteFill, hidden.field, { color: colors.clear }]}
    />
  );
}

const hidden = StyleSheet.create({
  // iOS sends no touches to a view that is wholly transparent.
  field: { width: '100%', opacity: 0.02, textAlign: 'right' },
});
