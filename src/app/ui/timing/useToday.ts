import { isSameDay } from 'date-fns/isSameDay';
import { useEffect, useState } from 'react';
import { appState } from '@/platform/app-state';

const laterDay = (held: Date) => (isSameDay(held, new Date()) ? held : new Date());

/** A moment of today, also for whoever left the app yesterday. React Compiler would keep a `new Date()`. */
export function useToday() {
  const [today, setToday] = useState(() => new Date());
  useEffect(() => appState.onForeground(() => setToday(laterDay)), []);
  return today;
}
