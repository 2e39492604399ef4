import { Host } from '@/app/vocabulary';

/** The one letter that stands for the host in version texts. */
export function hostAbv(host: Host | null) {
  if (host === Host.Staging) return 's';
  if (host === Host.Local) return 'l';
  return 'p';
}
