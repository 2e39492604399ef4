import { useState } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * Props that send the caret back to the end of a field whose text cannot be seen. A tap could
 * otherwise leave it among the digits, and the next key would land in the wrong place.
 */
export function useCaretAtEnd(
  text: string,
): Pick<TextInputProps, 'selection' | 'onSelectionChange'> {
  const [hasStrayed, setHasStrayed] = useState(false);

  return {
    selection: hasStrayed ? { start: text.length, end: text.length } : undefined,
    onSelectionChange: ({ nativeEvent: { selection } }) =>
      setHasStrayed(selection.start === selection.end && selection.end < text.length),
  };
}
