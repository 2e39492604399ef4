import { useDeferredValue, type PropsWithChildren } from 'react';

/** For the end of a long page: the top is drawn first, without waiting for this or its requests. */
export function AfterFirstDraw({ children }: PropsWithChildren) {
  const isDue = useDeferredValue(true, false);
  return isDue ? children : null;
}
