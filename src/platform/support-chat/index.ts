import Intercom, { Visibility } from '@intercom/intercom-react-native';
import type { SupportChat } from './types';

export const supportChat: SupportChat = {
  async present() {
    await Intercom.present();
  },
  async presentMessageComposer() {
    await Intercom.presentMessageComposer();
  },
  async hideLauncherAndMessages() {
    await Intercom.setInAppMessageVisibility(Visibility.GONE);
    await Intercom.setLauncherVisibility(Visibility.GONE);
  },
  async logInAsGuest() {
    await Intercom.loginUnidentifiedUser();
  },
  async setUserHash(digest) {
    await Intercom.setUserHash(digest);
  },
  async logIn(user) {
    await Intercom.loginUserWithUserAttributes(user);
  },
  async updateUser(profile) {
    await Intercom.updateUser(profile);
  },
  async logOut() {
    await Intercom.logout();
  },
};
