import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import {
  AnalyticsEvent,
  formatString,
  Navigation,
  navigationTitle,
  strings,
} from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { useKycEvent } from '../analytics/useKycEvent';
import { useKYC } from '../kyc-form/useKYC';
import { DocumentHeading } from './DocumentHeading';
import { PhotoActions } from './PhotoActions';
import { PhotoPreview } from './PhotoPreview';
import { usePickedPhoto } from './usePickedPhoto';
import { useSubmitDocument } from './useSubmitDocument';

const NO_PHOTO = { uri: '', type: '' };

export function UploadImage() {
  const { imageType } = useKYC();
  const { colors, sizes } = useTheme();
  const { photo, takePhoto, choosePhoto } = usePickedPhoto();
  const { submitDocument, submitting } = useSubmitDocument();
  useKycEvent(AnalyticsEvent.KYCUploadDocumentScreen);

  // Automated runs on a phone cannot work its pickers.
  const canSubmit = photo !== undefined || settings.ENV === 'test';

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton doNotGoBack={submitting} />}
      loading={submitting}
      pinnedBottomComponent={
        canSubmit && (
          <AppButton
            py1
            title={strings.VERIFY_ACCOUNT.USE_SUBMIT}
            loading={submitting}
            onPress={() => submitDocument(photo ?? NO_PHOTO)}
          />
        )
      }
    >
      <DocumentHeading title={formatString(navigationTitle(Navigation.UploadImage), imageType)} />
      <Block p2 corner={sizes.base} backgroundColor={colors.cardBackgroundLight}>
        <CustomText unmask small>
          {strings.VERIFY_ACCOUNT.UPLOAD_NOTE}
        </CustomText>
      </Block>
      <PhotoPreview photo={photo} />
      <PhotoActions hasPhoto={photo !== undefined} onTake={takePhoto} onChoose={choosePhoto} />
    </ScreenLayout>
  );
}
