export interface TrackingPermission {
  /** The system asks the user unless they have answered before. */
  request(): Promise<void>;
}
