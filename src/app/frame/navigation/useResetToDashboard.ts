import { NavigationState } from '@/app/vocabulary';
import { useAppNavigation } from './useAppNavigation';
import { useNavigationContext } from './useNavigationContext';

/** Ends whatever the user was in the middle of, and leaves the dashboard as the only screen. */
export function useResetToDashboard() {
  const { setNavigationState, setIncludeKYCFlow } = useNavigationContext();
  const navigation = useAppNavigation();

  return function resetToDashboard() {
    void setNavigationState(NavigationState.SignedIn);
    setIncludeKYCFlow(false);
    navigation.resetToTabs();
  };
}
