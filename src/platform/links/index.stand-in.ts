import { standIns } from '../stand-ins/handle';
import type { Links } from './types';

export const links: Links = {
  open: async (url) => standIns.record('links.open', url),
  canOpen: async () => true,
  openSystemSettings: async () => standIns.record('links.openSystemSettings'),
  initialLink: async () => standIns.get('initialLink'),
  onLink: (listener) => standIns.on('link', listener),
};
