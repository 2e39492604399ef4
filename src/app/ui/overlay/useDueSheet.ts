import type BottomSheet from '@gorhom/bottom-sheet';
import { useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Easing } from 'react-native-reanimated';

const TIMING = { duration: 150, easing: Easing.out(Easing.ease) };

export interface SheetHandle {
  expand(): void;
  close(): void;
}

/**
 * Keeps a bottom sheet mounted only from when it is due until it has closed. The library ignores
 * `expand` until it has measured the sheet, which a busy device does late, and leaves a closed sheet
 * where it is when the window grows.
 */
export function useDueSheet(ref: Ref<SheetHandle>) {
  const sheet = useRef<BottomSheet>(null);
  const [isDue, setIsDue] = useState(false);
  const animationConfigs = useBottomSheetTimingConfigs(TIMING);
  const close = () => sheet.current?.close();

  useImperativeHandle(ref, () => ({
    expand: () => (sheet.current ? sheet.current.expand() : setIsDue(true)),
    close,
  }));

  return {
    isDue,
    close,
    sheetProps: {
      ref: sheet,
      animationConfigs,
      onClose: () => setIsDue(false),
      accessible: false,
      accessibilityRole: 'none',
      accessibilityLabel: null,
    } as const,
  };
}
