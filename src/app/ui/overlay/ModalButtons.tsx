import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { Block } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';
import type { ModalOptions } from './overlayOptions';

export function ModalButtons({
  leftButtonText = strings.MODAL_TEXT.CANCEL,
  ...modal
}: ModalOptions) {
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

const useStyles = makeStyles(({ sizes }) => ({
  buttons: { gap: sizes.base * 2 },
  buttonContainer: { flex: 1, marginTop: sizes.base * 4, paddingVertical: 0 },
  button: { flexGrow: 1 },
}));
