import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useDelayedMove } from '@/app/frame/navigation/useDelayedMove';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { sleep } from '@/app/ui/timing/sleep';
import { AnalyticsEvent } from '@/app/vocabulary';
import { useWizardEvents } from '../useWizardEvents';
import { WizardConstants } from '../WizardConstants';
import { startsDashboardAfresh } from './startsDashboardAfresh';

/** Reloads the accounts, gives them a moment, and returns to the tabs. */
export function useFinishWizard(amountCents: number) {
  const { createdAt, refetchAccounts } = useAccounts();
  const navigation = useAppNavigation();
  const { sendWizardAmount } = useWizardEvents();
  const { submit, locked, succeeded } = useSubmitGuard();

  useDelayedMove(succeeded, () =>
    startsDashboardAfresh(amountCents, createdAt)
      ? navigation.resetToTabs()
      : navigation.popToTop(),
  );

  const finish = () =>
    submit(async () => {
      void refetchAccounts();
      await sleep(WizardConstants.INVESTMENT_COMPLETE_TIMEOUT);
      sendWizardAmount(AnalyticsEvent.InvestmentFinished, amountCents);
    });

  return { finish, isFinishing: locked };
}
