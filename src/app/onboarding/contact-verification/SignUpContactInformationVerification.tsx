import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFlow } from '@/app/frame/flows/useFlow';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { VerifyContactInformation } from '@/app/sign-in/contact-verification/VerifyContactInformation';
import { formatPhoneNumber } from '@/app/ui/format/formatPhoneNumber';
import { AnalyticsEvent } from '@/app/vocabulary';

const { OnboardingEmailConfirmed, OnboardingPhoneConfirmed } = AnalyticsEvent;

export function SignUpContactInformationVerification() {
  const { isContactInformationVerified, wasCodeEmailed, email, phoneNumber } = useSignUpForm();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { goToNextStep } = useFlow();
  const { sendEvent } = useAnalytics();
  const hasMovedOn = useRef(false);

  const moveOn = useEffectEvent(() => {
    void sendEvent(wasCodeEmailed ? OnboardingEmailConfirmed : OnboardingPhoneConfirmed);
    goToNextStep();
  });

  useEffect(() => {
    if (!isContactInformationVerified || !isFocused || hasMovedOn.current) return;
    hasMovedOn.current = true;
    moveOn();
  }, [isContactInformationVerified, isFocused]);

  return (
    <VerifyContactInformation
      shouldVerifyEmail={wasCodeEmailed}
      email={email}
      phoneNumber={formatPhoneNumber(phoneNumber)}
      handleClose={navigation.goBack}
    />
  );
}
