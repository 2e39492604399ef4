import { createContext } from 'react';

/**
 * Receives the error when a link or the support chat fails to open. The frame fills it with its
 * error reporter, which this layer cannot import.
 */
export const LinkFailureContext = createContext<(error: unknown) => void>(() => undefined);
