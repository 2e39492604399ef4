import { secureStore } from '../secure-store';
import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { Push } from './types';

const ANSWER_KEY = 'standInPushPermission';

// A phone asks once and remembers, so a reload of the page must not ask again.
const remembering = secureStore.get(ANSWER_KEY).then((answer) => {
  if (answer === 'granted' || answer === 'denied') standIns.set({ pushPermission: answer });
});

const permission = () => standIns.get('pushPermission');
const isGranted = () => permission() === 'granted';

// This module runs at its first use, which can be one of these questions.
const onceRemembered =
  <Answer>(read: () => Answer) =>
  () =>
    remembering.then(read);

export const push: Push = {
  start: (appId) => standIns.record('push.start', appId),
  logIn: (externalId) => standIns.record('push.logIn', externalId),
  addEmail: (email) => standIns.record('push.addEmail', email),
  logOut: () => standIns.record('push.logOut'),
  hasPermission: onceRemembered(isGranted),
  iosPermission: onceRemembered(permission),
  canRequestPermission: onceRemembered(() => permission() === 'undecided'),
  async requestPermission(options) {
    standIns.record('push.requestPermission', options);
    if (permission() === 'undecided') {
      const choice = await askInDialog({
        title: 'Allow notifications?',
        choices: ['Allow', 'Don’t Allow'],
      });
      const answer = choice === 'Allow' ? 'granted' : 'denied';
      await secureStore.set(ANSWER_KEY, answer);
      standIns.set({ pushPermission: answer });
    }
    return isGranted();
  },
  isOptedIn: onceRemembered(isGranted),
  clearNotifications: () => standIns.record('push.clearNotifications'),
  onPermissionChange(listener) {
    let granted = isGranted();
    return standIns.watch('pushPermission', () => {
      if (granted === isGranted()) return;
      granted = isGranted();
      listener(granted);
    });
  },
  onTap: (listener) => standIns.on('pushTap', listener),
};
