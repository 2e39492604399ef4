import type { DocumentNode } from '@apollo/client';
import { createContext, use, useState, type ReactNode } from 'react';

function createActiveQueries() {
  const active = new Set<{ document: DocumentNode; refetch: () => unknown }>();

  return {
    /** Returns the way to leave again. */
    add(document: DocumentNode, refetch: () => unknown) {
      const query = { document, refetch };
      active.add(query);
      return () => void active.delete(query);
    },
    refetch(documents: readonly DocumentNode[]) {
      for (const query of active) if (documents.includes(query.document)) query.refetch();
    },
  };
}

const ActiveQueriesContext = createContext<ReturnType<typeof createActiveQueries> | null>(null);

/** Knows the mounted queries, so that a mutation can reload those that it made stale. */
export function ActiveQueriesProvider({ children }: { children: ReactNode }) {
  const [activeQueries] = useState(createActiveQueries);
  return <ActiveQueriesContext value={activeQueries}>{children}</ActiveQueriesContext>;
}

export function useActiveQueries() {
  const activeQueries = use(ActiveQueriesContext);
  if (!activeQueries) throw new Error('useActiveQueries must be used within an ApiClientWrapper');
  return activeQueries;
}
