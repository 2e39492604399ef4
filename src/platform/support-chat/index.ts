import Intercom, { Visibility } from '@intercom/intercom-react-native';
import { settings } from '../settings';
import type { SupportChat } from './types';

const intercom: SupportChat = {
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

const ignore = () => Promise.resolve();
const refuse = () => Promise.reject(new Error('This build has no support chat'));

// Without an app id, nothing has started the native SDK.
const keylessChat: SupportChat = {
  present: refuse,
  presentMessageComposer: refuse,
  hideLauncherAndMessages: ignore,
  logInAsGuest: ignore,
  setUserHash: ignore,
  logIn: ignore,
  updateUser: ignore,
  logOut: ignore,
};

export const supportChat = settings.INTERCOM_APP_ID ? intercom : keylessChat;
