import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { addressRequiredModal } from '@/app/frame/accounts/addressRequiredModal';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOverlay } from '@/app/ui/overlay/useOverlay';

/** Asks a user whose address is incomplete to update it. They may go on without doing so. */
export function useAddressPrompt() {
  const { hasStateAndZipCode } = useAccounts();
  const { openModal } = useOverlay();
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  const hasAsked = useRef(false);

  useEffect(() => {
    if (hasStateAndZipCode) hasAsked.current = false;
    if (hasStateAndZipCode || hasAsked.current || !isFocused) return;
    hasAsked.current = true;
    openModal(addressRequiredModal(navigation));
  }, [hasStateAndZipCode, isFocused, openModal, navigation]);
}
