/** Until `start` has been called, the other calls do nothing. */
export interface Attribution {
  /** `appStoreId` is for iOS only. Resolves with the service's answer. */
  start(options: { devKey: string; appStoreId?: string }): Promise<unknown>;
  setCustomerId(id: string): void;
  /** Resolves with the service's answer. */
  logEvent(name: string, revenueDollars: number): Promise<unknown>;
}
