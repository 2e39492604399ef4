interface SupportChatProfile {
  email?: string;
  name?: string;
  phone?: string;
  customAttributes?: Record<string, string | boolean>;
}

/** Every call rejects when the service refuses it. */
export interface SupportChat {
  /** Opens the messenger on its home page. */
  present(): Promise<void>;
  /** Opens the messenger on a new message. */
  presentMessageComposer(): Promise<void>;
  /** Keeps the messenger's floating button and its pop-up messages off the screen. */
  hideLauncherAndMessages(): Promise<void>;
  logInAsGuest(): Promise<void>;
  /** Hands over the backend's proof of who the user is. It must come before `logIn`. */
  setUserHash(digest: string): Promise<void>;
  logIn(user: { email: string; userId: string }): Promise<void>;
  updateUser(profile: SupportChatProfile): Promise<void>;
  logOut(): Promise<void>;
}
