import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { ModalPicture } from './ModalPicture';
import type { ModalOptions } from './overlayOptions';

export function ModalContent(modal: ModalOptions) {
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

const useStyles = makeStyles(({ sizes }) => ({
  animation: { alignItems: 'center', marginTop: -sizes.base * 2 },
}));
