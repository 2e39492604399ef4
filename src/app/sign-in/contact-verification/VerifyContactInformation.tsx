import { StyleSheet } from 'react-native';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { LogoWordmark } from '@/app/ui/artwork/LogoWordmark';
import { ChatBubble } from '@/app/ui/banners/ChatBubble';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { formatString, strings } from '@/app/vocabulary';
import { CodeField } from '../verification-code/CodeField';
import { useCodeForm } from '../verification-code/useCodeForm';
import { ResendLine } from './ResendLine';
import { useCodeCompletion } from './useCodeCompletion';
import { useCodeResend } from './useCodeResend';
import type { VerificationTarget } from './verificationInputs';

const { CREATE_ACCOUNT, RESULTS } = strings;
const { EMAIL_CHAT_MESSAGE, PHONE_CHAT_MESSAGE } = strings.SIGN_UP.CONTACT_INFORMATION_VERIFICATION;

interface VerifyContactInformationProps extends VerificationTarget {
  shouldVerifyEmail?: boolean;
  email?: string | null;
  phoneNumber?: string | null;
  /** No code was just sent, so resending is allowed at once. */
  isLoginAfterEmailChange?: boolean;
  handleClose: () => void;
}

/**
 * The code form of both sign-up and the signed-in screen. An accepted code sets the sign-up form's
 * `isContactInformationVerified`; moving on is up to the host.
 */
export function VerifyContactInformation({
  shouldVerifyEmail: byEmail = true,
  email,
  phoneNumber,
  isLoginAfterEmailChange,
  handleClose,
  accountSecureId,
  secureId,
  secureToken,
}: VerifyContactInformationProps) {
  const signUp = useSignUpForm();
  const target = {
    accountSecureId,
    secureId: secureId ?? signUp.secureId,
    secureToken: secureToken ?? signUp.secureToken,
  };
  const { complete, isCompleting } = useCodeCompletion(target, { byEmail });
  const { resend, isResending } = useCodeResend(target, {
    byEmail,
    wasJustSent: !isLoginAfterEmailChange,
  });
  const form = useCodeForm(complete);

  return (
    <ScreenLayout
      testID="contactInformationVerificationScreen"
      headerLeftComponent={<CloseButton onPress={handleClose} />}
      headerCenterComponent={<LogoWordmark style={styles.logo} />}
      headerNavigationTitle={CREATE_ACCOUNT.CHECK_YOUR_EMAIL}
      loading={isCompleting || isResending}
      lockBottomButton
      toolbarButton={
        <ToolbarButton
          testID="continueToolbarButton"
          title={CREATE_ACCOUNT.CONTINUE}
          onPress={form.submit}
        />
      }
      pinnedBottomComponent={
        <>
          <AppButton
            py1
            testID="continueButton"
            title={CREATE_ACCOUNT.CONTINUE}
            onPress={form.submit}
          />
          <SupportFooter>{RESULTS.CONTACT_SUPPORT}</SupportFooter>
        </>
      }
    >
      <ChatBubble unmask={false} pl2={false} pr4={false} pr2>
        {byEmail
          ? formatString(EMAIL_CHAT_MESSAGE, email)
          : formatString(PHONE_CHAT_MESSAGE, phoneNumber)}
      </ChatBubble>
      <CodeField {...form.field} />
      <ResendLine onPress={resend} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  logo: { width: 130, height: 22 },
});
