export interface Links {
  /** Hands an address to the system. Rejects when nothing can open it. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** Opens this app's page in the system settings. */
  openSystemSettings(): Promise<void>;
  /** The link that launched the app, if one did. */
  initialLink(): Promise<string | null>;
  /** Reports links that arrive while the app runs. Returns the way to stop. */
  onLink(listener: (url: string) => void): () => void;
}
