import { useRefreshPulse } from '@/app/frame/refresh/useRefreshPulse';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle } from '@/app/vocabulary';
import { RepaymentHistory } from './RepaymentHistory';

const PULSE_MS = 1000;

export function Repayments() {
  const { needsRefetch, pulse } = useRefreshPulse(PULSE_MS);

  return (
    <ScreenLayout
      noScroll
      fullBleed
      testID="Repayments"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.Repayments)}
    >
      <RepaymentHistory needsRefresh={needsRefetch} onRefresh={pulse} />
    </ScreenLayout>
  );
}
