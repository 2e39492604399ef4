import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

/**
 * A component whose code is loaded when it is first drawn, with `placeholder` shown meanwhile.
 * `React.lazy` is not used because a Suspense fallback holds its content back for 300 ms.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  placeholder: ReactNode = null,
) {
  const cache: { component?: ComponentType<Props> } = {};

  async function preload() {
    cache.component ??= await load();
    return cache.component;
  }

  function LazyComponent(props: Props) {
    const [Loaded, setLoaded] = useState(() => cache.component);

    useEffect(() => {
      if (Loaded) return;
      preload().then(
        (component) => setLoaded(() => component),
        // Throwing from an updater hands the failure to React, like any other failure to draw.
        (failure: unknown) =>
          setLoaded(() => {
            throw failure;
          }),
      );
    }, [Loaded]);

    return Loaded ? <Loaded {...props} /> : placeholder;
  }

  return Object.assign(LazyComponent, { preload });
}
