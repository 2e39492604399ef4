import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useInterval } from '@/app/ui/timing/useInterval';
import { appState } from '@/platform/app-state';
import { useContactInformationVerified } from './useContactInformationVerified';

const POLL_EVERY_MS = 5000;

/** The user may also verify outside the app, by the link in the message. */
export function useVerifiedStatePolling({ byEmail }: { byEmail: boolean }) {
  const isFocused = useIsFocused();
  const { isEmailVerified, isSmsVerified, refetch } = useContactInformationVerified();
  const isChannelVerified = Boolean(byEmail ? isEmailVerified : isSmsVerified);

  useInterval(refetch, isFocused && !isChannelVerified ? POLL_EVERY_MS : null);
  useEffect(() => appState.onForeground(() => void refetch()), [refetch]);

  return { isChannelVerified, isEitherVerified: Boolean(isEmailVerified || isSmsVerified) };
}
