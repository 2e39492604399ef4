import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useInFlight } from '@/app/frame/requests/useInFlight';

/** Reads the user again each time the screen comes into view, for a form that starts from them. */
export function useUserReload() {
  const { refetchAccounts } = useAccounts();
  const [reloading, whileReloading] = useInFlight();
  const [reloadFailed, setReloadFailed] = useState(false);

  const reload = () =>
    whileReloading(refetchAccounts()).then(
      () => setReloadFailed(false),
      () => setReloadFailed(true),
    );
  useOnFocus(reload);

  return { reloading, reloadFailed, reload };
}
