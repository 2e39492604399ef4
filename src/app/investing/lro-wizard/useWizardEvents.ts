import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import type { AnalyticsEvent } from '@/app/vocabulary';

/** The wizard's events all say whether this is the user's first investment. */
export function useWizardEvents() {
  const { isFirstInvestment } = useAccounts();
  const { sendEvent, sendMonetaryEvent } = useAnalytics();
  const params = { isFirstInvestment: String(isFirstInvestment) };

  return {
    sendWizardEvent: (name: AnalyticsEvent) => void sendEvent(name, { params }),
    sendWizardAmount: (name: AnalyticsEvent, amountCents: number) =>
      sendMonetaryEvent(name, amountCents, { params }),
  };
}
