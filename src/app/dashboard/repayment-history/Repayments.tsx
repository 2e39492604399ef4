import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle } from '@/app/vocabulary';
import { RepaymentHistory } from './RepaymentHistory';

export function Repayments() {
  return (
    <ScreenLayout
      noScroll
      fullBleed
      testID="Repayments"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.Repayments)}
    >
      <RepaymentHistory />
    </ScreenLayout>
  );
}
