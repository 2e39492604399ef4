import { NETWORK_REQUEST_FAILED } from '@/app/frame/client/TransportError';
import { useAuth } from '@/app/frame/session/useAuth';
import { Notification } from '@/app/ui/banners/Notification';
import { Host } from '@/app/vocabulary';

/** Tells staff when the test host that they chose does not answer the request for an app token. */
export function ConsumerJwtConfirmation() {
  const { host, authError } = useAuth();
  if (host === Host.Production || authError !== NETWORK_REQUEST_FAILED) return null;

  return (
    <Notification
      unmask
      dismissible={false}
      enableUseSafeAreaInsets
      message="connection to host failed"
    />
  );
}
