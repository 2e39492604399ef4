import { createContext, use, useState, type ReactNode } from 'react';
import { createOverlayStore } from './createOverlayStore';

const OverlayContext = createContext<ReturnType<typeof createOverlayStore> | null>(null);

export function OverlayLayerProvider({ children }: { children: ReactNode }) {
  const [store] = useState(createOverlayStore);
  return <OverlayContext value={store}>{children}</OverlayContext>;
}

export function useOverlayStore() {
  const store = use(OverlayContext);
  if (!store) throw new Error('useOverlayLayer must be used within an OverlayLayerProvider');
  return store;
}
