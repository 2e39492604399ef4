import { useEffect } from 'react';
import { useAuth } from '../session/useAuth';
import type { AccountFields } from './useAccountFields';

const plain = (contact: string) => contact.trim().toLowerCase().replace(/^\+1/, '');

/**
 * The log-in page and Face ID start from the e-mail address or mobile number of the last log-in. Once
 * the user has another, here or on the website, the old one is refused there.
 */
export function useLoginContact({ email, phoneNumberE164 }: AccountFields) {
  const {
    savedLoginContactInformation: saved,
    setSavedLoginContactInformation,
    isAssumingIdentity,
  } = useAuth();
  // Nobody can log in with a foreign number.
  const mobile = phoneNumberE164?.startsWith('+1') ? phoneNumberE164 : null;
  const latest = saved?.includes('@') ? email : (mobile ?? email);
  const isOld = Boolean(saved && latest && plain(saved) !== plain(latest));

  useEffect(() => {
    if (isOld && !isAssumingIdentity) void setSavedLoginContactInformation(latest);
  }, [isOld, isAssumingIdentity, latest, setSavedLoginContactInformation]);
}
