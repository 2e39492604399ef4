import { useInsertionEffect, useState } from 'react';

function createRelay<Args extends unknown[], Result>(first: (...args: Args) => Result) {
  let latest = first;
  return {
    call: (...args: Args) => latest(...args),
    pointAt(next: typeof first) {
      latest = next;
    },
  };
}

/**
 * A function that never changes and always runs the latest `callback`. It is for what a hook hands
 * out: callers may list it among an effect's dependencies, or call it after an `await` and still
 * get the current token and variables. Not to be called while rendering.
 */
export function useStableCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
) {
  const [relay] = useState(() => createRelay(callback));
  useInsertionEffect(() => relay.pointAt(callback));
  return relay.call;
}
