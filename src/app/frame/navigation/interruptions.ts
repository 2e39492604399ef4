import { useEffect, useEffectEvent, useId } from 'react';
import { Navigation } from '@/app/vocabulary';
import { navigationRef } from './navigationRef';
import { mainStackPages } from './stackPages';

const holders = new Set<string>();
const releaseListeners = new Set<() => void>();

export const areInterruptionsHeld = () => holders.size > 0;

/** While `active`, links and automatic pages wait. */
export function useHoldInterruptions(active: boolean) {
  const holder = useId();

  useEffect(() => {
    if (!active) return;
    holders.add(holder);
    return () => {
      holders.delete(holder);
      releaseListeners.forEach((listener) => listener());
    };
  }, [active, holder]);
}

// A stack without the tabs is a gate: the start of a session, identity verification, onboarding…
const isFree = () => !areInterruptionsHeld() && mainStackPages().includes(Navigation.TabNavigator);

const isBackAtTabs = () => isFree() && mainStackPages().at(-1) === Navigation.TabNavigator;

/**
 * Runs `interrupt` once for each truthy `cause`: at once, unless the user is at a gate or
 * interruptions are held. It then waits until they are back at the tabs, so that it covers neither
 * the outcome of an order nor whatever a gate leads on to.
 */
export function useInterruption<Cause>(
  cause: Cause | null | false,
  interrupt: (cause: Cause) => void,
) {
  const run = useEffectEvent(interrupt);

  useEffect(() => {
    if (!cause) return;
    if (isFree()) {
      run(cause);
      return;
    }

    const check = () => {
      if (!isBackAtTabs()) return;
      stopWaiting();
      run(cause);
    };
    function stopWaiting() {
      navigationRef.removeListener('state', check);
      releaseListeners.delete(check);
    }

    navigationRef.addListener('state', check);
    releaseListeners.add(check);
    return stopWaiting;
  }, [cause]);
}
