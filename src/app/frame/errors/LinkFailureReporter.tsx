import type { ReactNode } from 'react';
import { LinkFailureContext } from '@/app/ui/text/LinkFailureContext';
import { useParseError } from './useParseError';

/** Reports the links that the UI layer fails to open. */
export function LinkFailureReporter({ children }: { children: ReactNode }) {
  const { parseAndLogError } = useParseError();
  return <LinkFailureContext value={parseAndLogError}>{children}</LinkFailureContext>;
}
