/** "undecided" covers every state in which the user has given no final answer. */
type PushPermission = 'granted' | 'denied' | 'undecided';

/** Until `start` has run, commands do nothing and the permission counts as never asked for. */
export interface Push {
  start(appId: string): void;
  logIn(externalId: string): void;
  addEmail(email: string): void;
  logOut(): void;
  hasPermission(): Promise<boolean>;
  /** Only iOS can tell a refusal from a question that was never asked. */
  iosPermission(): Promise<PushPermission>;
  canRequestPermission(): Promise<boolean>;
  requestPermission(options: { fallBackToSettings: boolean }): Promise<boolean>;
  isOptedIn(): Promise<boolean>;
  /** Removes the notifications that the device is showing, and the count on the app's icon. */
  clearNotifications(): void;
  /** Returns the function that stops listening. */
  onPermissionChange(listener: (granted: boolean) => void): () => void;
  /** Hears taps on notifications that carry a link. Returns the function that stops listening. */
  onTap(listener: (url: string) => void): () => void;
}
