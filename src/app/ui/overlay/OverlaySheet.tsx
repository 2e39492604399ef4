import BottomSheet, { BottomSheetView, useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { SheetBackdrop } from './SheetBackdrop';
import { useOverlay } from './useOverlay';

const TIMING = { duration: 150, easing: Easing.out(Easing.ease) };

interface OverlaySheetProps {
  /** It should end with `collapseBottomSheet`, which empties the overlay's slot. */
  onBackdropPress: () => void;
  /** A share of the screen's height. The sheet is never lower than its content. */
  minHeightRatio?: number;
  testID?: string;
  children: ReactNode;
}

/** The frame of a sheet that is handed to `expandBottomSheet`. */
export function OverlaySheet({
  onBackdropPress,
  minHeightRatio = 0,
  testID,
  children,
}: OverlaySheetProps) {
  const styles = useStyles();
  const { bottomSheetRef } = useOverlay();
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const animationConfigs = useBottomSheetTimingConfigs(TIMING);
  const sheet = useRef<BottomSheet>(null);
  const [isDue, setIsDue] = useState(false);

  // The library ignores `expand` until it has measured the sheet, which a busy device does late. A
  // sheet that is mounted open rises as soon as it can.
  useImperativeHandle(bottomSheetRef, () => ({
    expand: () => (sheet.current ? sheet.current.expand() : setIsDue(true)),
    close: () => sheet.current?.close(),
  }));

  if (!isDue) return null;
  return (
    <BottomSheet
      ref={sheet}
      animationConfigs={animationConfigs}
      enableContentPanningGesture={false}
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel={null}
      handleComponent={null}
      backgroundComponent={null}
      backdropComponent={(props) => (
        <SheetBackdrop {...props} appearsOnIndex={0} onPress={onBackdropPress} />
      )}
    >
      <BottomSheetView>
        <View
          testID={testID}
          style={[
            styles.sheet,
            { minHeight: height * minHeightRatio, paddingBottom: insets.bottom },
          ]}
        >
          {children}
        </View>
      </BottomSheetView>
    </BottomSheet>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: sizes.bottomSheetBorderRadius,
    borderTopRightRadius: sizes.bottomSheetBorderRadius,
    backgroundColor: colors.bottomSheetBackground,
  },
}));
