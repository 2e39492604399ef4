export interface BackKey {
  /**
   * Listens to Android's back key. The newest listener is asked first and returns true to keep the
   * press from the others and from the navigator. Returns the way to stop.
   */
  onPress(listener: () => boolean): () => void;
}
