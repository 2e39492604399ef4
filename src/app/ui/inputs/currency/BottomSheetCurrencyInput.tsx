import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { CurrencyInput, type CurrencyInputProps } from './CurrencyInput';

/** The large amount field, for use inside a bottom sheet, which then moves with the keyboard. */
export function BottomSheetCurrencyInput({ onFocus, onBlur, ...inputProps }: CurrencyInputProps) {
  const { animatedKeyboardState } = useBottomSheetInternal();

  function followKeyboardFor(target: number | undefined) {
    animatedKeyboardState.set({ ...animatedKeyboardState.get(), target });
  }

  return (
    <CurrencyInput
      jumbo
      showX={false}
      {...inputProps}
      onFocus={(event) => {
        followKeyboardFor(event.nativeEvent.target);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        followKeyboardFor(undefined);
        onBlur?.(event);
      }}
    />
  );
}
