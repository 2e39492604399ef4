import type { MfaAttempt } from '@/app/api/records';
import type { MfaVerificationRouteParams } from '@/app/frame/navigation/params/signIn';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Navigation, type MfaMutation } from '@/app/vocabulary';
import { handOverPasswords, type MfaPasswords } from './passwordHandover';

/** What the MFA screen needs to complete the operation that asked for a code, or to repeat it. */
export type MfaRequest = MfaPasswords &
  Omit<
    MfaVerificationRouteParams,
    'loadingScreen' | 'mfaAttemptId' | 'obfuscatedChannelAddress' | 'resendTime'
  >;

/**
 * Opens the MFA screen for the attempt that an operation answered with.
 *
 *     const attempt = await updatePassword({ previousPassword, newPassword });
 *     if (attempt) {
 *       openMfaVerification(attempt, {
 *         mfaMutationType: MfaMutation.ChangePassword,
 *         oldPassword: previousPassword,
 *         password: newPassword,
 *       });
 *     }
 */
export function useOpenMfaVerification() {
  const navigation = useAppNavigation();

  return (
    attempt: MfaAttempt,
    { password, oldPassword, ...params }: MfaRequest & { mfaMutationType: MfaMutation },
  ) => {
    handOverPasswords({ password, oldPassword });
    navigation.navigate(Navigation.MfaVerification, {
      ...params,
      mfaAttemptId: attempt.id,
      obfuscatedChannelAddress: attempt.obfuscatedChannelAddress,
      resendTime: Date.now(),
    });
  };
}
