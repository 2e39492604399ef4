import { useState } from 'react';

/** An amount field that follows the stored amount, which another step or the device may supply. */
export function useDraftAmount(storedCents = 0) {
  const [amountCents, setAmountCents] = useState(storedCents);
  const [followedCents, setFollowedCents] = useState(storedCents);

  if (storedCents !== followedCents) {
    setFollowedCents(storedCents);
    if (storedCents > 0) setAmountCents(storedCents);
  }

  return [amountCents, setAmountCents] as const;
}
