export interface StoreReview {
  /** Asks the app store for its rating prompt. The store decides whether to show it. */
  request(): Promise<void>;
}
