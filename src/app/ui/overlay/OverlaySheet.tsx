import BottomSheet, { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAnnouncement } from '@/app/ui/text/useAnnouncement';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { SheetBackdrop } from './SheetBackdrop';
import { useClosedByBackKey } from './useClosedByBackKey';
import { useDueSheet } from './useDueSheet';
import { useOverlay } from './useOverlay';
import { useOverlayState } from './useOverlayState';

interface OverlaySheetProps {
  /** What a screen reader says as the sheet opens. */
  announcement: string;
  /** It should end with `collapseBottomSheet`, which empties the overlay's slot. */
  onBackdropPress: () => void;
  /** A share of the screen's height. The sheet is never lower than its content. */
  minHeightRatio?: number;
  testID?: string;
  children: ReactNode;
}

/** The frame of a sheet that is handed to `expandBottomSheet`. */
export function OverlaySheet({
  announcement,
  onBackdropPress,
  minHeightRatio = 0,
  testID,
  children,
}: OverlaySheetProps) {
  const styles = useStyles();
  const { bottomSheetRef } = useOverlay();
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { isDue, sheetProps } = useDueSheet(bottomSheetRef);
  useAnnouncement(isDue ? announcement : undefined);
  // A dialog may have opened while the sheet was about to rise.
  const modal = useOverlayState('modal');
  useClosedByBackKey(onBackdropPress, isDue && !modal);

  if (!isDue) return null;
  return (
    <BottomSheet
      {...sheetProps}
      enableContentPanningGesture={false}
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
