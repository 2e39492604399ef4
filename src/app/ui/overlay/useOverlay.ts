import { useOverlayStore } from './OverlayLayerProvider';

/**
 * The overlay's calls. They keep their identity for the life of the app. To read what the overlay
 * shows, such as whether a `modal` is up, use `useOverlayState`.
 */
export function useOverlay() {
  return useOverlayStore().calls;
}
