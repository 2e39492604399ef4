import { Loading } from '@/app/frame/loading/Loading';
import { useNavigationContext } from '@/app/frame/navigation/useNavigationContext';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { NavigationState } from '@/app/vocabulary';
import { usePostLoginRouting } from './usePostLoginRouting';

const LogIn = lazyComponent(() => import('../log-in/LogIn').then((m) => m.LogIn));
const MfaVerification = lazyComponent(() =>
  import('../mfa/MfaVerification').then((m) => m.MfaVerification),
);

/** The first page of every session. It keeps the page just sent in view until it knows the next. */
export function PostLoginLoading() {
  const { navigationState } = useNavigationContext();
  usePostLoginRouting();

  switch (navigationState) {
    case NavigationState.PostLoginLoading:
      return <LogIn loadingScreen />;
    case NavigationState.PostMfaLoginLoading:
      return <MfaVerification loadingScreen />;
    case NavigationState.LoginWithError:
      return null;
    default:
      return <Loading spinner />;
  }
}
