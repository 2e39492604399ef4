import type { AppNavigation } from '@/app/frame/navigation/createAppNavigation';
import { Navigation } from '@/app/vocabulary';
import type { DeepLinkTarget } from './deepLinkTarget';

/** Rebuilds the main stack as the tabs with the target on top. */
export function resolveNavigation(target: DeepLinkTarget, navigation: AppNavigation) {
  // A registration link saved before log-in has nowhere left to lead.
  if (target.name === Navigation.SignUpFlow) navigation.resetToTabs();
  else navigation.resetToTabs(target);
}
