import BottomSheet, {
  useBottomSheetTimingConfigs,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
} from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Keyboard, useWindowDimensions, View, type TextInputInstance } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { Block } from '@/app/ui/layout/Block';
import { outOfReach } from '@/app/ui/layout/outOfReach';
import { useKeyboardHeight } from '@/app/ui/layout/useKeyboardHeight';
import { SheetBackdrop } from '@/app/ui/overlay/SheetBackdrop';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { device } from '@/platform/device';
import { KEEP_FIELD_FOCUS } from '../text/keepFieldFocus';
import { BottomSheetCurrencyInput } from './BottomSheetCurrencyInput';
import type { CurrencyInputProps } from './CurrencyInput';

const SHARE_OF_SCREEN = 0.35;
const TIMING = { duration: 150, easing: Easing.out(Easing.ease) };

export interface AmountSheetHandle {
  expand(): void;
  close(): void;
}

interface BottomSheetAmountInputProps extends Pick<
  CurrencyInputProps,
  'amountCents' | 'onAmountCentsChange' | 'error' | 'onSubmit'
> {
  /** Shown in a bar at the bottom of the sheet. */
  toolbarButton?: ReactNode;
  ref: Ref<AmountSheetHandle>;
}

/** A sheet in which one amount is typed. It covers its parent, and starts closed. */
export function BottomSheetAmountInput({
  toolbarButton,
  ref,
  ...inputProps
}: BottomSheetAmountInputProps) {
  const styles = useStyles();
  const animationConfigs = useBottomSheetTimingConfigs(TIMING);
  const sheetRef = useRef<BottomSheet>(null);
  const fieldRef = useRef<TextInputInstance>(null);
  const [isOpen, setIsOpen] = useState(false);
  const { height } = useWindowDimensions();
  const { keyboardHeight } = useKeyboardHeight();
  // The sheet counts on Android to shrink the window for the keyboard, which edge to edge it does not.
  const bottom = device.os === 'android' ? keyboardHeight : 0;

  const close = () => sheetRef.current?.close();
  useImperativeHandle(ref, () => ({ expand: () => sheetRef.current?.expand(), close }));

  useEffect(() => {
    if (isOpen) fieldRef.current?.focus();
    else fieldRef.current?.blur();
  }, [isOpen]);

  // Android's back key lowers the keyboard but leaves the field its focus.
  useEffect(() => {
    if (!isOpen) return;
    const subscription = Keyboard.addListener('keyboardDidHide', () => sheetRef.current?.close());
    return () => subscription.remove();
  }, [isOpen]);

  return (
    <View style={[styles.room, { bottom }]}>
      <BottomSheet
        ref={sheetRef}
        index={-1}
        snapPoints={[height * SHARE_OF_SCREEN]}
        enableDynamicSizing={false}
        animationConfigs={animationConfigs}
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        android_keyboardInputMode="adjustResize"
        accessible={false}
        accessibilityRole="none"
        accessibilityLabel={null}
        backdropComponent={Backdrop}
        backgroundComponent={Background}
        handleComponent={TopMargin}
        onChange={(index) => setIsOpen(index >= 0)}
      >
        <View {...outOfReach(!isOpen)} style={styles.content}>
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
    </View>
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
  room: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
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
