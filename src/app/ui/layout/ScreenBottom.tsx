import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Footer } from './Footer';
import { useKeyboardHeight } from './useKeyboardHeight';

/** The least room over a keyboard in which a field fits between the header and the pinned area. */
const ROOM_FOR_PINNED = 300;

export interface ScreenBottomProps {
  /**
   * Fixed under the body, with the standard side inset. It rises with the keyboard, and gives way to it
   * in a window too low for both.
   */
  pinnedBottomComponent?: ReactNode;
  /** Keeps the pinned area in view beside the keyboard's `toolbarButton`, which else replaces it. */
  lockBottomButton?: boolean;
  /** A `ToolbarButton`, shown above the keyboard. */
  toolbarButton?: ReactNode;
  /** `ToolbarArrows`, shown above the keyboard. */
  toolbarArrows?: ReactNode;
  /** With `paginationCount`, shows page dots at the bottom. */
  paginationIndex?: number;
  paginationCount?: number;
}

/** What `ScreenLayout` keeps under its body. */
export function ScreenBottom({
  pinnedBottomComponent,
  lockBottomButton,
  toolbarButton,
  toolbarArrows,
  paginationIndex,
  paginationCount,
}: ScreenBottomProps) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { keyboardHeight } = useKeyboardHeight();
  const isKeyboardUp = keyboardHeight > 0;
  const hasRoom = height - keyboardHeight >= ROOM_FOR_PINNED;

  const showsToolbar = isKeyboardUp && (Boolean(toolbarButton) || Boolean(toolbarArrows));
  const isReplaced = Boolean(toolbarButton) && !lockBottomButton;
  const hidesPinned = isKeyboardUp && (isReplaced || !hasRoom);
  const hasPages = paginationIndex !== undefined && paginationCount !== undefined;
  const touchesEdge = !isKeyboardUp && (Boolean(pinnedBottomComponent) || hasPages);

  return (
    <View style={touchesEdge && { paddingBottom: insets.bottom }}>
      {pinnedBottomComponent ? (
        <View style={[styles.pinned, hidesPinned && styles.hidden]}>{pinnedBottomComponent}</View>
      ) : null}
      {hasPages && !isKeyboardUp && (
        <Footer paginationIndex={paginationIndex} paginationCount={paginationCount} />
      )}
      {showsToolbar && (
        <View role="toolbar" style={styles.toolbar}>
          <View>{toolbarArrows}</View>
          {toolbarButton}
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  pinned: { paddingHorizontal: sizes.base * 2, paddingBottom: sizes.base },
  hidden: { display: 'none' },
  toolbar: {
    minHeight: sizes.base * 6,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: sizes.base,
    backgroundColor: colors.keyboardBackground,
  },
}));
