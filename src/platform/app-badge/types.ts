export interface AppBadge {
  /** Takes the count off the app's icon. */
  clear(): Promise<void>;
}
