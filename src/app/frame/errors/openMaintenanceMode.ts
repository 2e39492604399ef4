import { navigationRef } from '@/app/frame/navigation/navigationRef';
import { Navigation } from '@/app/vocabulary';

/** The page that the maintenance screen was opened over, until the user moves on from it. */
let coveredPage: string | undefined;

/**
 * Returns false when it leaves the failure to the page. One that the user has gone back to asks
 * again, and would otherwise bring the screen back for as long as one query fails.
 *
 * The move starts at the focused screen, so failures that arrive together, from a screen and from a
 * provider above it, open one maintenance screen between them. One that is covered comes to the
 * top: going back to it would remove whatever the user has reached since.
 */
export function openMaintenanceMode() {
  const page = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!page || page.name === Navigation.MaintenanceMode) return true;
  if (page.key === coveredPage) return false;

  navigationRef.navigate(Navigation.MaintenanceMode);
  // Nobody can stay on the page that waits for the accounts.
  if (page.name === Navigation.PostLoginLoading) return true;

  coveredPage = page.key;
  const stopListening = navigationRef.addListener('state', () => {
    const shown = navigationRef.getCurrentRoute();
    if (shown?.key === page.key || shown?.name === Navigation.MaintenanceMode) return;
    stopListening();
    coveredPage = undefined;
  });
  return true;
}
