import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAuth } from '@/app/frame/session/useAuth';
import { useBiometrics } from '@/app/sign-in/biometrics/useBiometrics';
import { AnalyticsEvent } from '@/app/vocabulary';

/** The API client needs no clearing here: it is replaced, held answers and all, when the token goes. */
export function useSignOut() {
  const { signOut } = useAuth();
  const { sendEvent } = useAnalytics();
  const { setAutomaticBiometricLogin } = useBiometrics();

  return () => {
    void sendEvent(AnalyticsEvent.MenuSignOut);
    // Otherwise the log-in page would at once offer to sign the user back in.
    void setAutomaticBiometricLogin(false);
    void signOut();
  };
}
