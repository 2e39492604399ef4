import { useEffect, useState } from 'react';
import { appState } from '@/platform/app-state';

/**
 * The moment at which the caller appeared, or the user last came back to the app. React Compiler
 * would keep what is reckoned from a `new Date()`.
 */
export function useNow() {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => appState.onForeground(() => setNow(new Date())), []);
  return now;
}
