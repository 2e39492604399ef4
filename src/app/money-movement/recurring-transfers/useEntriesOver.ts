import { useState } from 'react';

/** What the user has entered on top of a prefill. A new prefill starts afresh. */
export function useEntriesOver<Entries extends object>(prefill: object | null) {
  const [held, setHeld] = useState({ prefill, entries: {} as Partial<Entries> });
  const entriesOf = (state: typeof held): Partial<Entries> =>
    state.prefill === prefill ? state.entries : {};

  function enter(change: Partial<Entries>) {
    setHeld((last) => ({ prefill, entries: { ...entriesOf(last), ...change } }));
  }

  return [entriesOf(held), enter] as const;
}
