import { useState } from 'react';
import type { TextInputChangeEvent, TextInputProps } from 'react-native';
import { digitsOf } from './digitsOf';

/**
 * Props for a field that regroups its digits as they are typed. Replacing its text would throw the
 * caret to the end: after an edit in the middle, these keep it behind the same number of digits.
 */
export function useCaretAmongDigits(
  text: string,
): Pick<TextInputProps, 'selection' | 'onChange' | 'onSelectionChange'> {
  const [edit, setEdit] = useState<{ digitsBefore: number }>();

  return {
    selection: edit && caretAfter(edit.digitsBefore, text),
    onChange(event) {
      const typed = event.nativeEvent.text;
      const caret = caretOf(event) ?? typed.length;
      const isInMiddle = caret < typed.length;
      setEdit(isInMiddle ? { digitsBefore: digitsOf(typed.slice(0, caret)).length } : undefined);
    },
    // Hands the caret back. A phone also reports the edit's own move, maybe before it is drawn.
    onSelectionChange: () => setEdit((latest) => (latest === edit ? undefined : latest)),
  };
}

/** A phone puts the caret in the event; a browser leaves it on the field. */
function caretOf({ nativeEvent, target }: TextInputChangeEvent) {
  return nativeEvent.selection?.end ?? (target as { selectionEnd?: number }).selectionEnd;
}

function caretAfter(digitCount: number, text: string) {
  const digits = [...text.matchAll(/\d/g)].map(({ index }) => index);
  const places = [digits[0] ?? 0, ...digits.map((index) => index + 1)];
  const place = places[digitCount] ?? text.length;
  return { start: place, end: place };
}
