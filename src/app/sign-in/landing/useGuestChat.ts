import { useEffect } from 'react';
import { sleep } from '@/app/ui/timing/sleep';
import { supportChat } from '@/platform/support-chat';

const RETRY_DELAY_MS = 1000;

async function logInAsGuest() {
  try {
    await supportChat.logInAsGuest();
  } catch (failure) {
    // The chat refuses a guest while it still holds an earlier user.
    console.log('Intercom: error logging in unidentified user', failure);
    await supportChat.logOut();
    await sleep(RETRY_DELAY_MS);
    await supportChat.logInAsGuest();
  }
}

/** Lets a signed-out visitor write to support. */
export function useGuestChat() {
  useEffect(() => {
    logInAsGuest().catch((failure: unknown) => console.log('Intercom: no guest log-in', failure));
  }, []);
}
