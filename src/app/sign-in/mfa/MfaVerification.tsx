import { useRef } from 'react';
import type { MfaVerificationRouteParams } from '@/app/frame/navigation/params/signIn';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { useAuth } from '@/app/frame/session/useAuth';
import type { CodeInputHandle } from '@/app/ui/inputs/code/CodeInput';
import { MfaMutation, Navigation } from '@/app/vocabulary';
import { useCodeForm } from '../verification-code/useCodeForm';
import { maskedEmail, maskedPhoneNumber } from './maskedAddress';
import { MfaForm } from './MfaForm';
import { RESEND_WAIT_SECONDS, useMfaVerification } from './useMfaVerification';

export function MfaVerificationWrapper() {
  return <MfaVerification {...useRouteParams(Navigation.MfaVerification)} />;
}

/** Takes the code of an MFA attempt, and completes the operation that asked for it. */
export function MfaVerification({ loadingScreen, ...params }: MfaVerificationRouteParams) {
  return loadingScreen ? <AcceptedCode /> : <CodeEntry {...params} />;
}

function CodeEntry(params: MfaVerificationRouteParams) {
  const codeInput = useRef<CodeInputHandle>(null);
  const { isSms, phoneEnding, secondsLeft, loading, onSubmit, handleResendMfa } =
    useMfaVerification(params, { clearCode: () => codeInput.current?.clear() });
  const form = useCodeForm(onSubmit);

  return (
    <MfaForm
      isSms={isSms}
      sentTo={isSms ? maskedPhoneNumber(phoneEnding) : maskedEmail(params.username)}
      secondsLeft={secondsLeft}
      loading={loading}
      field={{ ...form.field, ref: codeInput }}
      canSwitchChannel={params.mfaMutationType !== MfaMutation.MfaEnrollment}
      onConfirm={form.submit}
      onResend={handleResendMfa}
    />
  );
}

const doNothing = () => undefined;

/** Keeps the page that the user just sent in view while their session starts. */
function AcceptedCode() {
  const { loginCredentials } = useAuth();

  return (
    <MfaForm
      loading
      isSms
      canSwitchChannel
      sentTo={maskedPhoneNumber(null)}
      secondsLeft={RESEND_WAIT_SECONDS}
      field={{ initialCode: loginCredentials?.mfaCode, autoFocus: false }}
      onConfirm={doNothing}
      onResend={doNothing}
    />
  );
}
