import type { ContactInformationVerificationRouteParams } from '@/app/frame/navigation/params/signIn';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Navigation } from '@/app/vocabulary';
import { createHandover } from '../verification-code/createHandover';
import type { VerificationPair } from './verificationInputs';

const handover = createHandover<VerificationPair>();

export const useHandedOverPair = handover.useReceived;

/** Opens `ContactInformationVerification` for a verification that has just been started. */
export function useOpenContactVerification() {
  const navigation = useAppNavigation();

  return ({
    secureId,
    secureToken,
    ...params
  }: ContactInformationVerificationRouteParams & VerificationPair) => {
    handover.leave({ secureId, secureToken });
    navigation.navigate(Navigation.ContactInformationVerification, params);
  };
}
