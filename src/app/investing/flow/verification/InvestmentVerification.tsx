import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useStartDay } from '@/app/money-movement/schedules/useStartDay';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useInvestmentStep } from '../useInvestmentStep';
import { VerificationLayout } from '../VerificationLayout';
import { recurringInterval } from './investmentOrder';
import { summaryRows } from './summaryRows';
import { usePlaceInvestment } from './usePlaceInvestment';

export function InvestmentVerification() {
  const navigation = useAppNavigation();
  const { draft, moveOn } = useInvestmentStep();
  const { startDay, withStartDay } = useStartDay(draft.startOnDate, recurringInterval(draft));
  const handleNextStep = () => moveOn(Navigation.InvestmentSuccess);
  const { invest, canInvest, busy, succeeded } = usePlaceInvestment(draft, {
    onPlaced: handleNextStep,
    onError: (message) => navigation.navigate(Navigation.Error, { message }),
  });
  useStayOnScreen(busy || succeeded);

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.InvestmentVerification)}
      pinnedBottomComponent={
        <AppButton
          py1
          title={strings.INVESTMENT_FLOW.INVEST}
          enabled={canInvest && !succeeded}
          loading={busy}
          onPress={() => withStartDay(invest)}
        />
      }
    >
      <VerificationLayout
        items={summaryRows({ ...draft, startOnDate: startDay })}
        amountCents={draft.amountCents}
      />
    </ScreenLayout>
  );
}
