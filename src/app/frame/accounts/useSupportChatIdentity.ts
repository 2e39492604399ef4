import { useEffect, useEffectEvent, useRef } from 'react';
import { device } from '@/platform/device';
import { supportChat } from '@/platform/support-chat';
import { useParseError } from '../errors/useParseError';
import { hostAbv } from '../hosts/hostAbv';
import { useAuth } from '../session/useAuth';
import { useUntilLeft } from '../session/useUntilLeft';
import type { AccountFields } from './useAccountFields';
import { useIntercomDigest } from './useIntercomDigest';
import { fullName } from './userFields';

/** Logs the user in to the support chat, once, and keeps their profile there up to date. */
export function useSupportChatIdentity(user: AccountFields) {
  const { email, uuid } = user;
  const { host, isAssumingIdentity } = useAuth();
  const { parseAndLogError } = useParseError();
  const { intercomDigest } = useIntercomDigest();
  const hasTriedLogIn = useRef(false);
  const untilLeft = useUntilLeft();

  const identify = useEffectEvent(
    async (digest: string, login: { email: string; userId: string }) => {
      await untilLeft(supportChat.setUserHash(digest));
      if (!hasTriedLogIn.current) {
        hasTriedLogIn.current = true;
        await untilLeft(supportChat.logIn(login));
      }
      await supportChat.updateUser({
        name: fullName(user.firstName, user.lastName),
        ...(user.phoneNumber && { phone: user.phoneNumber }),
        customAttributes: {
          currentAqAppScreen: 'none',
          accredited: user.accredited,
          appVersion: `${device.appVersion}.${device.buildNumber} ${hostAbv(host)}`,
          systemName: device.systemName,
          systemVersion: device.systemVersion,
        },
      });
    },
  );

  useEffect(() => {
    if (isAssumingIdentity || !intercomDigest || !email || !uuid) return;
    identify(intercomDigest, { email, userId: uuid }).catch(parseAndLogError);
  }, [isAssumingIdentity, intercomDigest, email, uuid, parseAndLogError]);
}
