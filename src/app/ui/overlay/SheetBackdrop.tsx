import {
  // eslint-disable-next-line @typescript-eslint/no-restricted-imports -- its own tap is turned off
  BottomSheetBackdrop,
  useBottomSheet,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { KEEP_FIELD_FOCUS } from '@/app/ui/inputs/text/keepFieldFocus';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  /** The sheet's position at which the backdrop is darkest. */
  appearsOnIndex: number;
  onPress?: () => void;
}

/** Dims what lies behind a bottom sheet. A press on it closes the sheet. */
export function SheetBackdrop({ onPress, ...props }: SheetBackdropProps) {
  const sheet = useBottomSheet();

  function close() {
    onPress?.();
    sheet.close();
  }

  return (
    <BottomSheetBackdrop {...props} disappearsOnIndex={-1} accessible={false} pressBehavior="none">
      <Pressable
        {...KEEP_FIELD_FOCUS}
        aria-hidden
        tabIndex={-1}
        testID="sheetBackdrop"
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
    </BottomSheetBackdrop>
  );
}
