import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { addressRequiredModal } from '@/app/frame/accounts/addressRequiredModal';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOneSignal } from '@/app/frame/push/useOneSignal';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useOverlayState } from '@/app/ui/overlay/useOverlayState';

/**
 * Asks for the address when a reload shows that it has become incomplete. An address that is
 * incomplete from the start brings no reminder.
 */
export function useAddressReminder(hasRepayments: boolean) {
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const { user, hasStateAndZipCode } = useAccounts();
  const { showSoftPrompt } = useOneSignal();
  const { openModal } = useOverlay();
  const modal = useOverlayState('modal');
  const isDue = useRef(false);
  const isUserKnown = user !== null;

  useEffect(() => {
    isDue.current = !hasStateAndZipCode;
  }, [hasStateAndZipCode]);

  // Coming second, this also cancels a reminder that falls due in the same render.
  useEffect(() => {
    isDue.current = false;
  }, [isUserKnown, isFocused, showSoftPrompt, hasRepayments]);

  useEffect(() => {
    if (!isDue.current || modal) return;
    isDue.current = false;
    openModal(addressRequiredModal(navigation));
  }, [hasStateAndZipCode, modal, openModal, navigation]);
}
