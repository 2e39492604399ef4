import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

interface FocusHandlers {
  onFocus?: ((event: FocusEvent) => unknown) | null;
  onBlur?: ((event: BlurEvent) => unknown) | null;
}

/** Whether a field has the focus, and the handlers for that field, which run the caller's first. */
export function useFocusFlag({ onFocus, onBlur }: FocusHandlers = {}) {
  const [isFocused, setIsFocused] = useState(false);

  const focusHandlers = {
    onFocus(event: FocusEvent) {
      onFocus?.(event);
      setIsFocused(true);
    },
    onBlur(event: BlurEvent) {
      onBlur?.(event);
      setIsFocused(false);
    },
  };

  return [isFocused, focusHandlers] as const;
}
