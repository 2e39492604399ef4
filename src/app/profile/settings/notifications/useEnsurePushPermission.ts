import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useAuth } from '@/app/frame/session/useAuth';
import { Navigation } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { push } from '@/platform/push';
import { settings } from '@/platform/settings';

/** Asks the system to allow notifications, or points to its settings when it may not be asked. */
export function useEnsurePushPermission() {
  const navigation = useAppNavigation();
  const { isAssumingIdentity } = useAuth();

  async function ensure() {
    if (await push.hasPermission()) return;
    if (await push.canRequestPermission()) {
      await push.requestPermission({ fallBackToSettings: true });
    } else {
      navigation.navigate(Navigation.SystemSettings);
    }
  }

  return () => {
    // A staff member's phone is not where this user's notifications should go.
    if (settings.ENV === 'test' || isAssumingIdentity) return;
    ensure().catch((error: unknown) => errorReporter.error(error));
  };
}
