import type { AppNavigation } from '@/app/frame/navigation/createAppNavigation';
import type { DeepLinkTarget } from './deepLinkTarget';

/** Rebuilds the main stack as the tabs with the target on top. */
export function resolveNavigation(target: DeepLinkTarget, navigation: AppNavigation) {
  navigation.resetToTabs(target);
}
