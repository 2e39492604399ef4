import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { useHardwareBack } from '@/app/ui/header/useHardwareBack';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTimeout } from '@/app/ui/timing/useTimeout';
import { MOVE_MS, useAnimatedTarget } from './useAnimatedTarget';

/** Further than the sheet is tall. */
const TRAVEL = 240;

interface RisingSheetProps {
  isOpen: boolean;
  onClose: () => void;
  children: ReactNode;
}

/** A sheet over a dimmed page. Closed, it draws nothing, so nothing in it can take the focus. */
export function RisingSheet({ isOpen, onClose, children }: RisingSheetProps) {
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);

  useTimeout(() => setDrawn(false), isOpen ? null : MOVE_MS);

  return (
    isDrawn && (
      <Panel isOpen={isOpen} onClose={onClose}>
        {children}
      </Panel>
    )
  );
}

function Panel({ isOpen, onClose, children }: RisingSheetProps) {
  const styles = useStyles();
  const progress = useAnimatedTarget(isOpen ? 1 : 0, { from: 0 });
  useHardwareBack(onClose);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [TRAVEL, 0] });

  return (
    <View
      aria-hidden={!isOpen}
      style={[StyleSheet.absoluteFill, styles.layer, !isOpen && styles.closing]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Pressable role="button" aria-label="Close" onPress={onClose} style={styles.backdrop} />
      </Animated.View>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        {children}
      </Animated.View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  layer: { justifyContent: 'flex-end', overflow: 'hidden' },
  closing: { pointerEvents: 'none' },
  backdrop: { flex: 1, opacity: 0.5, backgroundColor: colors.black },
  sheet: {
    backgroundColor: colors.background,
    borderTopLeftRadius: sizes.base,
    borderTopRightRadius: sizes.base,
  },
}));
