import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useInterval } from '@/app/ui/timing/useInterval';
import { KycState, SnackbarType } from '@/app/vocabulary';
import { settings } from '@/platform/settings';

const POLL_MS = 5000;
const waitLimitMs = () => (settings.ENV === 'test' ? 120_000 : 15_000);

/**
 * The payment provider sets a new customer up in the background, and no bank can be linked before it
 * has. Once `setCanCheckActiveCustomer(true)` is called, this waits for that, for a limited time.
 */
export function useWaitForActiveCustomer({ onActiveCustomer }: { onActiveCustomer: () => void }) {
  const { kycState, connectedToAnyAvailableAch, refetchAccounts } = useAccounts();
  const { enqueueSnackbar } = useOverlay();
  const isFocused = useIsFocused();
  const [isArmed, setCanCheckActiveCustomer] = useState(false);
  const [arrivals, setArrivals] = useState(0);

  // A linked bank shows it too. What is pending then is the identity check, perhaps for days.
  const isActive =
    connectedToAnyAvailableAch ||
    kycState === KycState.ActiveHasNotCompletedKyc ||
    kycState === KycState.ActiveHasCompletedKyc;
  const isPolling = isFocused && !isActive;
  const loading = isArmed && isPolling;

  useEffect(() => {
    if (isPolling) void refetchAccounts();
  }, [isPolling, refetchAccounts]);
  useInterval(refetchAccounts, isPolling ? POLL_MS : null);

  function giveUp() {
    setCanCheckActiveCustomer(false);
    enqueueSnackbar({
      type: SnackbarType.Info,
      title: 'Please try again',
      body: 'This is taking longer than expected.',
      showSupportLink: true,
    });
  }
  useInterval(giveUp, loading ? waitLimitMs() : null);

  if (isArmed && isFocused && isActive) {
    setCanCheckActiveCustomer(false);
    setArrivals(arrivals + 1);
  }
  const announceArrival = useEffectEvent(onActiveCustomer);
  useEffect(() => {
    if (arrivals > 0) announceArrival();
  }, [arrivals]);

  return { isActive, loading, setCanCheckActiveCustomer };
}
