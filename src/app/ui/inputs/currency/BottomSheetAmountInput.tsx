import BottomSheet, {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import { useEffect, useRef, type ReactNode, type Ref } from 'react';
import { Keyboard, useWindowDimensions, View, type TextInputInstance } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useKeyboardHeight } from '@/app/ui/layout/useKeyboardHeight';
import { SheetBackdrop } from '@/app/ui/overlay/SheetBackdrop';
import { useDueSheet, type SheetHandle } from '@/app/ui/overlay/useDueSheet';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { device } from '@/platform/device';
import { KEEP_FIELD_FOCUS } from '../text/keepFieldFocus';
import { BottomSheetCurrencyInput } from './BottomSheetCurrencyInput';
import type { CurrencyInputProps } from './CurrencyInput';

const SHARE_OF_SCREEN = 0.35;
/** What the sheet holds, at the usual text size. */
const CONTENT_HEIGHT = 180;

interface BottomSheetAmountInputProps extends Pick<
  CurrencyInputProps,
  'amountCents' | 'onAmountCentsChange' | 'isTyped' | 'error' | 'onSubmit'
> {
  /** Shown in a bar at the bottom of the sheet. */
  toolbarButton?: ReactNode;
  ref: Ref<SheetHandle>;
}

/** A sheet in which one amount is typed. It covers its parent, and starts closed. */
export function BottomSheetAmountInput({
  toolbarButton,
  ref,
  ...inputProps
}: BottomSheetAmountInputProps) {
  const styles = useStyles();
  const { isDue, close, sheetProps } = useDueSheet(ref);
  const fieldRef = useRef<TextInputInstance>(null);
  const { height, fontScale } = useWindowDimensions();
  const { keyboardHeight } = useKeyboardHeight();
  // The sheet counts on Android to shrink the window for the keyboard, which edge to edge it does not.
  const covered = device.os === 'android' ? keyboardHeight : 0;

  // Android's back key lowers the keyboard but leaves the field its focus.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', close);
    return () => subscription.remove();
  }, [close]);

  if (!isDue) return null;
  return (
    <BottomSheet
      {...sheetProps}
      snapPoints={[Math.max(height * SHARE_OF_SCREEN, CONTENT_HEIGHT * fontScale) + covered]}
      enableDynamicSizing={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      android_keyboardInputMode="adjustResize"
      backdropComponent={Backdrop}
      backgroundComponent={Background}
      handleComponent={TopMargin}
      onChange={(index) => index >= 0 && fieldRef.current?.focus()}
    >
      <View style={[styles.content, { paddingBottom: covered }]}>
        <Block isTouchableOpacity px2 hitSlop={8} onPress={close} style={styles.cancel}>
          <CustomText>Cancel</CustomText>
        </Block>
        <BottomSheetCurrencyInput
          {...inputProps}
          ref={fieldRef}
          maxFontSizeMultiplier={1}
          submitBehavior="submit"
          onBlur={close}
          containerStyle={styles.field}
        />
        {toolbarButton ? (
          <View {...KEEP_FIELD_FOCUS} style={styles.toolbar}>
            {toolbarButton}
          </View>
        ) : null}
      </View>
    </BottomSheet>
  );
}

function Backdrop(props: BottomSheetBackdropProps) {
  return <SheetBackdrop {...props} appearsOnIndex={1} />;
}

function Background({ style }: BottomSheetBackgroundProps) {
  return <View style={[style, useStyles().background]} />;
}

function TopMargin() {
  return <View style={useStyles().top} />;
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  top: { height: sizes.bottomSheetBorderRadius },
  background: {
    borderTopLeftRadius: sizes.bottomSheetBorderRadius,
    borderTopRightRadius: sizes.bottomSheetBorderRadius,
    backgroundColor: colors.bottomSheetBackground,
  },
  content: {
    flex: 1,
    justifyContent: 'space-between',
  },
  cancel: { alignSelf: 'flex-start' },
  field: { flex: 1, justifyContent: 'center' },
  toolbar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    padding: sizes.base,
    backgroundColor: colors.keyboardBackground,
  },
}));
