import { useEffect, useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type ViewInstance } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { CloseIcon } from '@/app/ui/icons/CloseIcon';
import { EntranceAnimation } from '@/app/ui/layout/EntranceAnimation';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useAnnouncement } from '../text/useAnnouncement';
import { ModalButtons } from './ModalButtons';
import { ModalContent } from './ModalContent';
import type { ModalOptions } from './overlayOptions';
import { useClosedByBackKey } from './useClosedByBackKey';

const ENTRANCE_MS = 250;

/** The app's one dialog. Screens open it with `openModal`, which also makes its controls close it. */
export function CustomModal(modal: ModalOptions) {
  const { colors } = useTheme();
  const styles = useStyles();
  const cardRef = useRef<ViewInstance>(null);

  function dismiss() {
    if (!modal.noClose) modal.onBackdropPress?.();
  }
  useClosedByBackKey(dismiss);
  useAnnouncement(
    [modal.title, modal.announcement ?? modal.message]
      .filter((text) => typeof text === 'string')
      .join('. '),
  );

  // A keyboard would cover the buttons.
  useEffect(() => {
    Keyboard.dismiss();
    cardRef.current?.focus();
  }, []);

  return (
    <EntranceAnimation fadeInPlace duration={ENTRANCE_MS} style={styles.backdrop}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <Pressable
          aria-hidden
          tabIndex={-1}
          testID="modalBackdrop"
          onPress={modal.onBackdropPress}
          style={StyleSheet.absoluteFill}
        />
        <View
          ref={cardRef}
          tabIndex={-1}
          role="dialog"
          aria-modal
          aria-label={modal.title ?? 'Notice'}
          testID={modal.testID}
          onAccessibilityEscape={modal.onBackdropPress}
          onKeyUp={({ nativeEvent }) => nativeEvent.key === 'Escape' && dismiss()}
          style={[styles.card, Boolean(modal.animation) && styles.animatedCard]}
        >
          <ModalContent {...modal} />
          <ModalButtons {...modal} />
          {modal.footer}
          {!modal.noClose && (
            <Touchable
              testID="modalClose"
              aria-label="Close"
              onPress={modal.onClose}
              style={styles.close}
            >
              <CloseIcon color={colors.bodyText} style={styles.closeIcon} />
            </Touchable>
          )}
        </View>
      </ScrollView>
    </EntranceAnimation>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: '#00000080' },
  page: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: sizes.base * 2,
    paddingVertical: sizes.base * 8,
  },
  card: {
    alignItems: 'center',
    paddingVertical: sizes.base * 5,
    paddingHorizontal: sizes.base * 4,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.bodyTextLight,
    backgroundColor: colors.questionModalBackground,
  },
  animatedCard: { paddingBottom: sizes.base * 2 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 16, height: 16 },
}));
