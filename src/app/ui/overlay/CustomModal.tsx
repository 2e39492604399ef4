import { useEffect, useEffectEvent } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { CloseIcon } from '@/app/ui/icons/CloseIcon';
import { Block } from '@/app/ui/layout/Block';
import { EntranceAnimation } from '@/app/ui/layout/EntranceAnimation';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { backKey } from '@/platform/back-key';
import { ModalPicture } from './ModalPicture';
import type { ModalOptions } from './overlayOptions';

const ENTRANCE_MS = 250;

/** The app's one dialog. Screens open it with `openModal`, which also makes its controls close it. */
export function CustomModal(modal: ModalOptions) {
  const { colors } = useTheme();
  const styles = useStyles();
  const pressBackdrop = useEffectEvent(() => modal.onBackdropPress?.());

  // A keyboard would cover the buttons, and Android's back key would act on the screen beneath.
  useEffect(() => {
    Keyboard.dismiss();
    return backKey.onPress(() => {
      pressBackdrop();
      return true;
    });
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
          role="dialog"
          aria-modal
          aria-label={modal.title ?? 'Notice'}
          testID={modal.testID}
          onAccessibilityEscape={modal.onBackdropPress}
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

function ModalContent(modal: ModalOptions) {
  const styles = useStyles();

  return (
    <>
      {modal.image && <ModalPicture image={modal.image} />}
      {modal.title ? (
        <CustomText unmask xlarge bold textCenter mb2 role="heading" style={modal.titleStyle}>
          {modal.title}
        </CustomText>
      ) : null}
      {modal.animation ? <Block style={styles.animation}>{modal.animation}</Block> : null}
      <CustomText>
        {modal.message}
        {modal.preHighlightMessage}
        {modal.highlightMessage ? (
          <CustomText noContainer bold primary>
            {modal.highlightMessage}
          </CustomText>
        ) : null}
        {modal.postHighlightMessage}
      </CustomText>
      {modal.bottomRightLink ? (
        <CustomText unmask fullWidth alignEnd mt2 link={modal.bottomRightLink}>
          {modal.bottomRightLinkText}
        </CustomText>
      ) : null}
    </>
  );
}

function ModalButtons({ leftButtonText = strings.MODAL_TEXT.CANCEL, ...modal }: ModalOptions) {
  const styles = useStyles();
  const hasLeftButton =
    Boolean(modal.showLeftButton) || Boolean(leftButtonText && modal.onLeftButtonPress);

  return (
    <>
      <Block row fullWidth style={styles.buttons}>
        {hasLeftButton && (
          <AppButton
            borderButton
            secondary
            title={leftButtonText}
            onPress={modal.onLeftButtonPress ?? modal.onClose}
            containerStyle={styles.buttonContainer}
            style={styles.button}
          />
        )}
        {modal.buttonText ? (
          <AppButton
            primary
            testID="modalButton"
            title={modal.buttonText}
            onPress={modal.onPress}
            containerStyle={styles.buttonContainer}
            style={styles.button}
          />
        ) : null}
      </Block>
      {modal.textButtonText ? (
        <Block mt2={Boolean(modal.animation)}>
          <TextButton unmask underline textCenter onPress={modal.onTextButtonPress}>
            {modal.textButtonText}
          </TextButton>
        </Block>
      ) : null}
    </>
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
  animation: { alignItems: 'center', marginTop: -sizes.base * 2 },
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
  buttons: { gap: sizes.base * 2 },
  buttonContainer: { flex: 1, marginTop: sizes.base * 4, paddingVertical: 0 },
  button: { flexGrow: 1 },
}));
