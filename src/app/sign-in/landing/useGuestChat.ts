import { useEffect, useEffectEvent } from 'react';
import { useUntilLeft } from '@/app/frame/session/useUntilLeft';
import { sleep } from '@/app/ui/timing/sleep';
import { supportChat } from '@/platform/support-chat';

const RETRY_DELAY_MS = 1000;

/** Lets a signed-out visitor write to support. */
export function useGuestChat() {
  const untilLeft = useUntilLeft();

  const logInAsGuest = useEffectEvent(async () => {
    try {
      await untilLeft(supportChat.logInAsGuest());
    } catch (failure) {
      // The chat refuses a guest while it still holds an earlier user.
      console.log('Intercom: error logging in unidentified user', failure);
      await supportChat.logOut();
      await untilLeft(sleep(RETRY_DELAY_MS));
      await supportChat.logInAsGuest();
    }
  });

  useEffect(() => {
    logInAsGuest().catch((failure: unknown) => console.log('Intercom: no guest log-in', failure));
  }, []);
}
