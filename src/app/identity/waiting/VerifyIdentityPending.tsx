import { useWindowDimensions } from 'react-native';
import { IdentityIllustration } from '@/app/ui/artwork/IdentityIllustration';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { useHardwareBack } from '@/app/ui/header/useHardwareBack';
import { ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';
import { useKYC } from '../kyc-form/useKYC';
import { useSkipWaiting } from './useSkipWaiting';
import { useVerificationOutcome } from './useVerificationOutcome';

const { VERIFY_ACCOUNT } = strings;

export function VerifyIdentityPending() {
  const { areDocumentsSubmitted } = useKYC();
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const skip = useSkipWaiting();
  useVerificationOutcome();
  // Nothing lies under this screen, so the back key would leave the app.
  useHardwareBack(() => {});

  return (
    <ScreenLayout
      headerLeftComponent={<CloseButton color={colors.bodyTextLight} onPress={skip} />}
      pinnedBottomComponent={
        <TextButton unmask underline textCenter onPress={skip}>
          {VERIFY_ACCOUNT.SKIP_FOR_NOW}
        </TextButton>
      }
    >
      <ResultHeading
        picture={IdentityIllustration}
        pictureWidth={width * 0.4}
        color={colors.primary}
        title={VERIFY_ACCOUNT.PROCESSING}
        titleColor={colors.bodyText}
      />
      <CustomText unmask textCenter px3>
        {areDocumentsSubmitted
          ? formatString(
              VERIFY_ACCOUNT.PROCESSING_DOCUMENTS,
              <SupportLink>{VERIFY_ACCOUNT.CONTACT_US}</SupportLink>,
            )
          : VERIFY_ACCOUNT.PROCESSING_COPY}
      </CustomText>
    </ScreenLayout>
  );
}
