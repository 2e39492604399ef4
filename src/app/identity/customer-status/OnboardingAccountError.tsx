import { useAuth } from '@/app/frame/session/useAuth';
import { BankAlertIllustration } from '@/app/ui/artwork/BankAlertIllustration';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';

/** Setting up the account failed at the backend, and only support can help. */
export function OnboardingAccountError() {
  const { signOut } = useAuth();
  const { colors } = useTheme();

  return (
    <ScreenLayout
      headerLeftComponent={<CloseButton onPress={() => signOut()} />}
      pinnedBottomComponent={
        <SupportFooter>{strings.LINK_BANK_ACCOUNT.CONTACT_SUPPORT}</SupportFooter>
      }
    >
      <ResultHeading
        picture={BankAlertIllustration}
        pictureWidth={150}
        color={colors.bodyTextLight}
        title={strings.RESULTS.ERROR_TITLE}
        titleColor={colors.bodyTextSemiLight}
      />
      <CustomText unmask light left>
        {formatString(strings.RESULTS.ONBOARDING_ACCOUNT_ERROR, <SupportLink />)}
      </CustomText>
    </ScreenLayout>
  );
}
