import {
  LogLevel,
  type NotificationClickEvent,
  OneSignal,
  OSNotificationPermission,
} from 'react-native-onesignal';
import { settings } from '../settings';
import type { Push } from './types';

// The native SDK throws when it is used before it has an app id, and a build may have none.
let started = false;
const waitingForStart = new Set<() => void>();

function listenOnceStarted(add: () => void, remove: () => void) {
  if (started) add();
  else waitingForStart.add(add);

  return () => {
    const wasWaiting = waitingForStart.delete(add);
    if (!wasWaiting) remove();
  };
}

function launchUrlOf({ notification, result }: NotificationClickEvent) {
  // The native SDKs differ in how they spell the field.
  if ('launchUrl' in notification && typeof notification.launchUrl === 'string') {
    return notification.launchUrl;
  }
  return notification.launchURL ?? result.url;
}

export const push: Push = {
  start(appId) {
    // At that level the SDK writes the investor's address and messages to the system's log.
    if (settings.ENV !== 'deploy') OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.initialize(appId);
    started = true;
    waitingForStart.forEach((add) => add());
    waitingForStart.clear();
  },
  logIn(externalId) {
    if (started) OneSignal.login(externalId);
  },
  addEmail(email) {
    if (started) OneSignal.User.addEmail(email);
  },
  logOut() {
    if (started) OneSignal.logout();
  },
  async hasPermission() {
    return started && (await OneSignal.Notifications.getPermissionAsync());
  },
  async iosPermission() {
    if (!started) return 'undecided';
    const status = await OneSignal.Notifications.permissionNative();
    if (status === OSNotificationPermission.Authorized) return 'granted';
    return status === OSNotificationPermission.Denied ? 'denied' : 'undecided';
  },
  async canRequestPermission() {
    // A no would send the user to the system's settings, for a service that is off.
    return !started || OneSignal.Notifications.canRequestPermission();
  },
  async requestPermission({ fallBackToSettings }) {
    return started && (await OneSignal.Notifications.requestPermission(fallBackToSettings));
  },
  async isOptedIn() {
    return started && (await OneSignal.User.pushSubscription.getOptedInAsync());
  },
  clearNotifications() {
    if (started) OneSignal.Notifications.clearAll();
  },
  onPermissionChange(listener) {
    return listenOnceStarted(
      () => OneSignal.Notifications.addEventListener('permissionChange', listener),
      () => OneSignal.Notifications.removeEventListener('permissionChange', listener),
    );
  },
  onTap(listener) {
    const handleClick = (event: NotificationClickEvent) => {
      const url = launchUrlOf(event);
      if (url) listener(url);
    };
    return listenOnceStarted(
      () => OneSignal.Notifications.addEventListener('click', handleClick),
      () => OneSignal.Notifications.removeEventListener('click', handleClick),
    );
  },
};
