import { useEffect, type ComponentType } from 'react';

type Preload = { preload: () => Promise<unknown> };
type Preloadable = Preload | (ComponentType & Partial<Preload>);

/**
 * Loads the code of the components that are likely to be drawn next, once the app is idle.
 * The list must be a constant.
 */
export function usePreloadWhenIdle(components: readonly Preloadable[]) {
  useEffect(() => {
    // Safari has no idle callbacks, and loads each component when it is first drawn.
    if (typeof requestIdleCallback === 'undefined') return;

    const handles = components.map(({ preload }) =>
      // A failure can wait: the component tries again when it is drawn.
      requestIdleCallback(() => void preload?.().catch(() => undefined)),
    );
    return () => handles.forEach((handle) => cancelIdleCallback(handle));
  }, [components]);
}
