import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { SupportChat } from './types';

// As with the real messenger, the call ends once the chat is open, not when it is closed.
function showChat(message: string) {
  void askInDialog({ title: 'Support chat', message, choices: ['Close chat'] });
}

export const supportChat: SupportChat = {
  async present() {
    standIns.record('supportChat.present');
    showChat('On a phone, the messenger opens here.');
  },
  async presentMessageComposer() {
    standIns.record('supportChat.presentMessageComposer');
    showChat('On a phone, a new message opens here.');
  },
  hideLauncherAndMessages: async () => standIns.record('supportChat.hideLauncherAndMessages'),
  logInAsGuest: async () => standIns.record('supportChat.logInAsGuest'),
  setUserHash: async (digest) => standIns.record('supportChat.setUserHash', digest),
  logIn: async (user) => standIns.record('supportChat.logIn', user),
  updateUser: async (profile) => standIns.record('supportChat.updateUser', profile),
  logOut: async () => standIns.record('supportChat.logOut'),
};
