import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useHoldInterruptions } from '@/app/frame/navigation/interruptions';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { useOfferSignOut } from '@/app/frame/support/useOfferSignOut';
import { Navigation } from '@/app/vocabulary';
import { useMoveOnWhenVerified } from './useMoveOnWhenVerified';
import { useHandedOverPair } from './useOpenContactVerification';
import { useVerifiedStatePolling } from './useVerifiedStatePolling';
import { VerifyContactInformation } from './VerifyContactInformation';

/** At log-in it holds the user until their e-mail address or mobile number is verified. */
export function ContactInformationVerification() {
  const {
    shouldVerifyEmail: byEmail = true,
    isLoginAfterEmailChange,
    newEmail,
  } = useRouteParams(Navigation.ContactInformationVerification);
  const pair = useHandedOverPair();
  const navigation = useAppNavigation();
  const { mustOnboard, email, phoneNumber, accountSecureId, refetchAccounts } = useAccounts();
  const offerSignOut = useOfferSignOut();
  const { isChannelVerified, isEitherVerified } = useVerifiedStatePolling({ byEmail });
  // Opened later, the page leads back to where the user was.
  const startsOnboarding = mustOnboard && Boolean(isLoginAfterEmailChange);

  // Whoever has just changed their address must be able to go back and correct it.
  useLeavingGuard(isEitherVerified || !isLoginAfterEmailChange, offerSignOut);
  useMoveOnWhenVerified(isChannelVerified, { byEmail, startsOnboarding });

  // The address or number may have changed a moment ago.
  useOnFocus(() => refetchAccounts());

  return (
    <VerifyContactInformation
      {...pair}
      shouldVerifyEmail={byEmail}
      isLoginAfterEmailChange={isLoginAfterEmailChange}
      email={newEmail ?? email}
      phoneNumber={phoneNumber}
      accountSecureId={accountSecureId}
      handleClose={startsOnboarding ? offerSignOut : () => navigation.resetToTabs()}
    />
  );
}

function useLeavingGuard(mayLeave: boolean, onHeldBack: () => void) {
  const navigation = useNavigation();
  useHoldInterruptions(!mayLeave);

  const check = useEffectEvent((removal: { preventDefault(): void }) => {
    if (mayLeave) return;
    removal.preventDefault();
    onHeldBack();
  });

  useEffect(
    () => navigation.addListener('beforeRemove', (removal) => check(removal)),
    [navigation],
  );
}
