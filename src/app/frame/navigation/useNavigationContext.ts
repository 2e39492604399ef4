import { use } from 'react';
import { NavigationContext } from './NavigationProvider';

export function useNavigationContext() {
  const context = use(NavigationContext);
  if (!context) throw new Error('useNavigationContext must be used within a NavigationProvider');
  return context;
}
