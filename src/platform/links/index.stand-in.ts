import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { Links } from './types';

// As on a phone, the call ends once the page is open, not when it is closed.
function showPage(title: string, message: string) {
  void askInDialog({ title, message, choices: ['Close page'] });
}

export const links: Links = {
  async open(url) {
    standIns.record('links.open', url);
    showPage('Link', `On a phone, this opens here: ${url}`);
  },
  canOpen: async () => true,
  async openSystemSettings() {
    standIns.record('links.openSystemSettings');
    showPage('System settings', "On a phone, the app's settings open here.");
  },
  initialLink: async () => standIns.get('initialLink'),
  onLink: (listener) => standIns.on('link', listener),
};
