import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { View, type TextInputInstance } from 'react-native';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { device } from '@/platform/device';
import { Hidden } from '@/platform/observability';
import { Caret } from '../text/Caret';
import { digitsOf } from '../text/digitsOf';
import { HiddenField } from '../text/HiddenField';
import { useFocusFlag } from '../text/useFocusFlag';
import { useInputStyles } from '../text/useInputStyles';

const CODE_LENGTH = 6;

export interface CodeInputHandle {
  focus(): void;
  /** Empties the cells, and reports the empty text. */
  clear(): void;
}

interface CodeInputProps {
  initialCode?: string;
  onTextChange?: (code: string) => void;
  /** Called once for each code that fills the cells. */
  onFilled?: (code: string) => void;
  isError?: boolean;
  autoFocus?: boolean;
  testID?: string;
  ref?: Ref<CodeInputHandle>;
}

/** Six cells for a one-time code, which may be typed, pasted or filled in by the system. */
export function CodeInput({
  initialCode = '',
  onTextChange,
  onFilled,
  isError,
  autoFocus = true,
  testID = 'codeInput',
  ref,
}: CodeInputProps) {
  const { inputBorder } = useInputStyles();
  const styles = useStyles();
  const fieldRef = useRef<TextInputInstance>(null);
  const [isFocused, focusHandlers] = useFocusFlag();
  const [code, setCode] = useState(initialCode);

  function changeCode(next: string) {
    if (next === code) return;
    setCode(next);
    onTextChange?.(next);
    if (next.length === CODE_LENGTH) onFilled?.(next);
  }

  useImperativeHandle(ref, () => ({
    focus: () => fieldRef.current?.focus(),
    clear: () => changeCode(''),
  }));

  const activeCell = isFocused ? Math.min(code.length, CODE_LENGTH - 1) : undefined;

  return (
    <Hidden style={styles.frame}>
      <View aria-hidden style={styles.cells}>
        {Array.from({ length: CODE_LENGTH }, (_, cell) => (
          <View
            key={cell}
            style={[
              inputBorder,
              styles.cell,
              cell === activeCell && styles.activeCell,
              isError && styles.errorCell,
            ]}
          >
            {cell < code.length ? (
              <CustomText xlarge medium maxFontSizeMultiplier={1.4}>
                {code[cell]}
              </CustomText>
            ) : (
              cell === activeCell && <Caret height={24} />
            )}
          </View>
        ))}
      </View>
      <HiddenField
        {...focusHandlers}
        ref={fieldRef}
        testID={testID}
        aria-label="Verification code"
        autoFocus={autoFocus}
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        // In an empty field, Android offers to paste only where a caret can be. This one has no colour.
        caretHidden={device.os !== 'android'}
        value={code}
        onChangeText={(text) => changeCode(readCode(text, code))}
      />
    </Hidden>
  );
}

const CODE_IN_MESSAGE = /(?<!\d)\d{6}(?!\d)/;

/** A whole code pasted after digits already typed replaces them. It may come with its message. */
function readCode(text: string, previous: string) {
  const added = text.startsWith(previous) ? text.slice(previous.length) : text;
  const [code] = CODE_IN_MESSAGE.exec(added) ?? [];
  if (code) return code;

  const digits = digitsOf(text);
  const isWholeCodePasted = digits.length === previous.length + CODE_LENGTH;
  return isWholeCodePasted ? digits.slice(-CODE_LENGTH) : digits.slice(0, CODE_LENGTH);
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  frame: { width: '100%', maxWidth: 360, alignSelf: 'center' },
  cells: { flexDirection: 'row', gap: sizes.base },
  cell: {
    flex: 1,
    height: sizes.base * 7,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.separator,
    backgroundColor: colors.textInputBackground,
  },
  activeCell: { borderColor: colors.accent4 },
  errorCell: { borderColor: colors.error },
}));
