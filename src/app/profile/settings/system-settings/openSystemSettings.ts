import { mayBeIgnored } from '@/app/frame/requests/mayBeIgnored';
import { links } from '@/platform/links';

/** When the page will not open, the user can still reach it by hand, so nothing is said. */
export function openSystemSettings() {
  void mayBeIgnored(links.openSystemSettings());
}
