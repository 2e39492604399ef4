import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Navigation } from '@/app/vocabulary';

export function useSkipProjection() {
  const { setSkipProjection } = useSignUpForm();
  const navigation = useAppNavigation();

  return () => {
    setSkipProjection(true);
    navigation.navigate(Navigation.SignUpContactInformation);
  };
}
