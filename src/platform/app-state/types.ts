export interface AppLifecycle {
  /** Reports each return of the app to the foreground. Returns the way to stop. */
  onForeground(listener: () => void): () => void;
}
