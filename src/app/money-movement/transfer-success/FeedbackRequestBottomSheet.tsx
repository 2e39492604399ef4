import { StyleSheet } from 'react-native';
import { useParseError } from '@/app/frame/errors/useParseError';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { FeedbackPraiseIcon } from '@/app/ui/icons/FeedbackPraiseIcon';
import { Block } from '@/app/ui/layout/Block';
import { OverlaySheet } from '@/app/ui/overlay/OverlaySheet';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { storeReview } from '@/platform/store-review';
import { supportChat } from '@/platform/support-chat';
import { LAST_SEEN, OPTED_OUT, useFeedbackInteractions } from './useFeedbackInteractions';

const copy = strings.BOTTOM_SHEET.FEEDBACK_REQUEST;

export function FeedbackRequestBottomSheet({
  accountSecureId,
}: {
  accountSecureId: string | null;
}) {
  const { colors } = useTheme();
  const { collapseBottomSheet } = useOverlay();
  const { parseAndLogError } = useParseError();
  const { recordUiInteraction } = useFeedbackInteractions(accountSecureId);

  function close() {
    void recordUiInteraction(LAST_SEEN);
    collapseBottomSheet();
  }

  function closeForGood() {
    void recordUiInteraction(OPTED_OUT);
    close();
  }

  async function requestReview() {
    await storeReview.request().then(closeForGood, (failure: unknown) => {
      parseAndLogError(`FeedbackRequestBottomSheet - InAppReview error: ${String(failure)}`);
      collapseBottomSheet();
    });
    errorReporter.log('FeedbackRequestBottomSheet - InAppReview requested');
  }

  function openSupportChat() {
    supportChat.present().catch((failure: unknown) => errorReporter.error(failure));
  }

  return (
    <OverlaySheet
      announcement={copy.HEADER}
      testID="feedbackRequestSheet"
      minHeightRatio={0.35}
      onBackdropPress={close}
    >
      <Block alignEnd px3>
        <TextButton unmask light onPress={close}>
          X Close
        </TextButton>
      </Block>
      <Block px3 pb1>
        <CustomText unmask role="heading" large extraBold textCenter mb2>
          {copy.HEADER}
        </CustomText>
        <Touchable
          onPress={requestReview}
          style={[styles.choice, styles.praise, { backgroundColor: colors.buttonBackground }]}
        >
          <FeedbackPraiseIcon />
          <CustomText unmask medium shrink color={colors.buttonText}>
            {copy.CTA_PRAISE}
          </CustomText>
          <FeedbackPraiseIcon style={styles.mirrored} />
        </Touchable>
        <AppButton
          inverse
          py1
          title={copy.CTA_CRITICISM}
          onPress={openSupportChat}
          style={styles.choice}
        />
        <TextButton unmask underline color={colors.gray4} onPress={closeForGood}>
          {copy.OPT_OUT}
        </TextButton>
      </Block>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  choice: { minHeight: 62, borderRadius: 31 },
  praise: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24,
  },
  mirrored: { transform: [{ scaleX: -1 }] },
});
