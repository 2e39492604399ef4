import { createContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { NAVIGATION_STATE_KEY } from '@/app/frame/storage/storageKeys';
import type { NavigationState } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';

interface NavigationContextValue {
  /** How far the session has got. Kept on the device, so that a restart resumes there. */
  navigationState: NavigationState | null;
  /** Takes effect at once, and completes when stored. Never fails. */
  setNavigationState: (state: NavigationState | null) => Promise<void>;
  /** Whether the flows that move money pass through identity verification. */
  includeKYCFlow: boolean;
  setIncludeKYCFlow: (include: boolean) => void;
}

export const NavigationContext = createContext<NavigationContextValue | null>(null);

export function NavigationProvider({ children }: { children: ReactNode }) {
  const [navigationState, holdNavigationState] = useState<NavigationState | null>(null);
  const [includeKYCFlow, setIncludeKYCFlow] = useState(false);
  const hasBeenSet = useRef(false);

  useEffect(() => {
    keyValueStore.get(NAVIGATION_STATE_KEY).then(
      (stored) => {
        // Any text is taken: one that another version of the app stored still means signed in.
        if (stored && !hasBeenSet.current) holdNavigationState(stored as NavigationState);
      },
      (failure: unknown) => console.warn('Could not read the navigation state', failure),
    );
  }, []);

  function setNavigationState(state: NavigationState | null) {
    hasBeenSet.current = true;
    holdNavigationState(state);
    return storeNavigationState(state);
  }

  return (
    <NavigationContext
      value={{
        navigationState,
        setNavigationState,
        includeKYCFlow,
        setIncludeKYCFlow,
      }}
    >
      {children}
    </NavigationContext>
  );
}

function storeNavigationState(state: NavigationState | null) {
  const write = state
    ? keyValueStore.set(NAVIGATION_STATE_KEY, state)
    : keyValueStore.remove(NAVIGATION_STATE_KEY);
  return write.catch((failure: unknown) =>
    console.warn('Could not store the navigation state', failure),
  );
}
