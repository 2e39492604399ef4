import { useEffect, useEffectEvent, useState } from 'react';
import type { StoredValue } from './storedValue';

interface Held<Value> {
  value: Value;
  loaded: boolean;
}

const ignore = () => undefined;

function createControls<Value>(stored: StoredValue<Value>, show: (held: Held<Value>) => void) {
  let held: Held<Value> = { value: stored.initial, loaded: false };
  let isMounted = true;

  function hold(value: Value) {
    if (held.loaded && held.value === value) return;
    held = { value, loaded: true };
    show(held);
  }

  /** Holds the value at once; settles with the write. */
  async function save(value: Value) {
    hold(value);
    // An answer that comes after the sign-out must leave nothing for the next user.
    if (isMounted) await stored.write(value);
  }

  /** Holds the value at once and removes the stored copy; settles with the removal. */
  function clear(value: Value) {
    hold(value);
    return stored.remove();
  }

  return {
    save,
    clear,
    /** As `save`, for callers to whom only the held value matters. */
    set: (value: Value) => void save(value).catch(ignore),
    /** As `clear`, for callers to whom only the held value matters. */
    discard: (value: Value) => void clear(value).catch(ignore),
    /** Includes changes that have not been drawn yet. */
    latest: () => held.value,
    load: async (onCorrupt: (error: Error) => void) => {
      isMounted = true;
      const value = await stored.read(onCorrupt);
      // A change made during the read is newer than what the read found.
      if (!held.loaded) hold(value);
    },
    unload: () => {
      isMounted = false;
    },
  };
}

export type StoredValueControls<Value> = ReturnType<typeof createControls<Value>>;

/**
 * State that outlives the app's run. The device is read once, and from then on the held value is
 * the one that counts. `loaded` stays false when the store cannot be read. The controls never change.
 */
export function useStoredValue<Value>(
  stored: StoredValue<Value>,
  onFailure: (error: unknown) => void = ignore,
) {
  const [held, setHeld] = useState<Held<Value>>({ value: stored.initial, loaded: false });
  const [controls] = useState(() => createControls(stored, setHeld));
  const reportFailure = useEffectEvent(onFailure);

  useEffect(() => {
    const report = (error: unknown) => reportFailure(error);
    controls.load(report).catch(report);
    return controls.unload;
  }, [controls]);

  return { ...held, controls };
}
