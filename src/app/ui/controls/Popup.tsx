import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { makeStyles } from '@/app/ui/theme/makeStyles';

interface PopupProps {
  label: string;
  /** Darkens the screen behind, and centres the content on it. */
  dimmed?: boolean;
  /** A press outside the content, the back key or Escape. */
  onDismiss: () => void;
  children: ReactNode;
}

/** A layer above the whole screen, which no scroll view clips and no later sibling covers. */
export function Popup({ label, dimmed, onDismiss, children }: PopupProps) {
  const styles = useStyles();

  return (
    <Modal
      aria-label={label}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={dimmed ? 'fade' : 'none'}
      onRequestClose={() => onDismiss()}
    >
      {/* Not collapsable: a phone would draw this view over the backdrop, and it would take its presses. */}
      <View
        collapsable={false}
        onAccessibilityEscape={onDismiss}
        style={[styles.layer, dimmed && styles.dimmed]}
      >
        {children}
        <Pressable
          role="button"
          aria-label="Close"
          onPress={() => onDismiss()}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
      </View>
    </Modal>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  layer: { flex: 1 },
  dimmed: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: sizes.base * 2,
    backgroundColor: colors.backgroundLight,
  },
  // Last in order, so that the focus starts in the content, but drawn beneath it.
  backdrop: { zIndex: -1, cursor: 'auto' },
}));
