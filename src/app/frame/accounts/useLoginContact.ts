import { useEffect } from 'react';
import { storedText } from '@/app/frame/storage/storedValue';
import { useStoredValue } from '@/app/frame/storage/useStoredValue';
import { useAuth } from '../session/useAuth';
import type { AccountFields } from './useAccountFields';

/** Whose contact is saved. It stays, and Face ID with it, when somebody else signs up on the phone. */
const contactOwner = storedText('savedLoginOwner');

const plain = (contact: string) => contact.trim().toLowerCase().replace(/^\+1/, '');

/**
 * The log-in page and Face ID start from the e-mail address or mobile number of the last log-in. Once
 * the user has another, here or on the website, the old one is refused there.
 */
export function useLoginContact({ uuid, email, phoneNumberE164 }: AccountFields) {
  const {
    savedLoginContactInformation: saved,
    setSavedLoginContactInformation,
    isAssumingIdentity,
  } = useAuth();
  const { value: owner, loaded, controls } = useStoredValue(contactOwner);
  // Nobody can log in with a foreign number.
  const mobile = phoneNumberE164?.startsWith('+1') ? phoneNumberE164 : null;
  const latest = saved?.includes('@') ? email : (mobile ?? email);

  useEffect(() => {
    if (!loaded || !saved || !latest || isAssumingIdentity) return;
    if (plain(saved) === plain(latest)) controls.set(uuid);
    else if (!owner || owner === uuid) void setSavedLoginContactInformation(latest);
  }, [
    loaded,
    saved,
    latest,
    isAssumingIdentity,
    uuid,
    owner,
    controls,
    setSavedLoginContactInformation,
  ]);

  return { ownsLoginContact: owner === uuid };
}
