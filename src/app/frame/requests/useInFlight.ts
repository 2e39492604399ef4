import { useState } from 'react';

/** A flag that is on while any promise handed to the returned function is pending. */
export function useInFlight() {
  const [pending, setPending] = useState(0);

  function whileInFlight<Result>(request: Promise<Result>) {
    setPending((count) => count + 1);
    return request.finally(() => setPending((count) => count - 1));
  }

  return [pending > 0, whileInFlight] as const;
}
