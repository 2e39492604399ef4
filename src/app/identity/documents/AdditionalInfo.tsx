import { useState } from 'react';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { useAuth } from '@/app/frame/session/useAuth';
import { Notification } from '@/app/ui/banners/Notification';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { RadioButton } from '@/app/ui/controls/RadioButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AnalyticsEvent, ImageTypeRadioButton, Navigation, strings } from '@/app/vocabulary';
import { useKycEvent } from '../analytics/useKycEvent';
import { useKYC } from '../kyc-form/useKYC';
import { useScrollToTopOnFocus } from '../layout/useScrollToTopOnFocus';
import { DocumentHeading } from './DocumentHeading';

const { VERIFY_ACCOUNT } = strings;
const { DriversLicense, Passport, StateIDCard } = ImageTypeRadioButton;

/** Asks which kind of identity document the investor will show. */
export function AdditionalInfo() {
  const { hasDocumentError, updateKYCInfo } = useKYC();
  const moveOn = useMoveOn();
  const { signOut } = useAuth();
  const { colors } = useTheme();
  const layoutRef = useScrollToTopOnFocus();
  const [imageType, setImageType] = useState<ImageTypeRadioButton>(DriversLicense);
  useKycEvent(AnalyticsEvent.KYCAdditionalInformationScreen);

  function select() {
    updateKYCInfo({ imageType });
    moveOn(Navigation.UploadImage);
  }

  return (
    <ScreenLayout
      ref={layoutRef}
      headerLeftComponent={<CloseButton onPress={() => signOut()} />}
      pinnedBottomComponent={<AppButton py1 title={VERIFY_ACCOUNT.SELECT} onPress={select} />}
    >
      {hasDocumentError && (
        <Notification
          unmask
          isAlert
          message={VERIFY_ACCOUNT.UNCLEAR_DOCUMENTS}
          style={{ marginHorizontal: 0, marginTop: 0, paddingVertical: 0 }}
        />
      )}
      <DocumentHeading title={VERIFY_ACCOUNT.ADDITIONAL_INFORMATION} />
      <CustomText unmask textCenter mb2>
        {VERIFY_ACCOUNT.ADDITIONAL_INFO_COPY}
      </CustomText>
      <CustomText unmask mb1>
        {VERIFY_ACCOUNT.ADDITIONAL_INFO_SELECT}
      </CustomText>
      <Block role="radiogroup" aria-label={VERIFY_ACCOUNT.ADDITIONAL_INFO_SELECT}>
        {[DriversLicense, Passport, StateIDCard].map((kind) => (
          <RadioButton
            key={kind}
            color={colors.bodyText}
            isChecked={kind === imageType}
            onPress={() => setImageType(kind)}
          >
            <CustomText unmask>{kind}</CustomText>
          </RadioButton>
        ))}
      </Block>
    </ScreenLayout>
  );
}
