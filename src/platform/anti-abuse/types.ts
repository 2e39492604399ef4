export interface AntiAbuse {
  /** Makes the client for a site key. A later call replaces it. */
  start(siteKey: string): Promise<void>;
  /** A token that the backend accepts once. It is empty when the service had none to give. */
  execute(action: string): Promise<string>;
}
