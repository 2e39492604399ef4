import { createContext } from 'react';

/** Buttons read this because a screen reader or a keyboard can press one without touching it. */
export const ScreenBusyContext = createContext(false);
