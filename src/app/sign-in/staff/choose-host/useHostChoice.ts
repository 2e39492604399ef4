/*
 * Holds the rules for changing hosts. Choosing a host takes effect at once and drops the login
 * state tied to the old one, while a custom name is a draft that is checked and stored on leaving.
 */
import { useState } from 'react';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { apiHost, apiToken, isValidCustomHostName } from '@/app/frame/hosts/apiHost';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useAuth } from '@/app/frame/session/useAuth';
import { useBiometrics } from '@/app/sign-in/biometrics/useBiometrics';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Host, SnackbarType } from '@/app/vocabulary';

const REMINDER =
  'You must force-quit when switching from Production to any lower environment or vice versa. Otherwise Recaptcha will cause auth fails on login. (iOS only)';

export function useHostChoice() {
  const navigation = useAppNavigation();
  const auth = useAuth();
  const { disableBiometrics } = useBiometrics();
  const { resetForm } = useSignUpForm();
  const { enqueueSnackbar } = useOverlay();
  const [customName, setCustomName] = useState(auth.customHostName ?? '');

  const refuse = (body: string) => void enqueueSnackbar({ body, showSupportLink: false });

  // Both lookups must succeed before anything changes, so a refused host leaves the session and
  // the sign-up form as they were. Choosing the current host again runs the same reset.
  function chooseHost(host: Host) {
    if (!apiHost(host, auth.customHostName) || !apiToken(host, auth.customHostName)) {
      return refuse(`This build has no endpoint or token for the host "${host}".`);
    }
    auth.setConsumerJwt(null);
    enqueueSnackbar({ type: SnackbarType.Warning, title: 'REMINDER', body: REMINDER });
    void auth.setHost(host);
    void disableBiometrics();
    void auth.setSavedLoginContactInformation(null);
    resetForm();
  }

  async function saveAndLeave() {
    if (auth.host === Host.Custom) {
      // An empty name skips the check and is stored as it is. A malformed one returns early,
      // before the save and before `goBack`.
      if (customName && !isValidCustomHostName(customName)) {
        return refuse('An environment name holds only letters, digits and hyphens.');
      }
      // The name is stored before the host is set again.
      await auth.setCustomHostName(customName);
      await auth.setHost(Host.Custom);
    }
    navigation.goBack();
  }

  return { host: auth.host, chooseHost, customName, setCustomName, saveAndLeave };
}
