import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { useInvestments } from '@/app/frame/drafts/useInvestments';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useRecurringFTLinkedInvestmentsSchedules } from '@/app/money-movement/schedules/useRecurringFTLinkedInvestmentsSchedules';
import {
  AffiliateEventName,
  Navigation,
  type RecurringTransferScheduleInterval,
} from '@/app/vocabulary';
import { useCreateTransferLinkedInvestment } from '../orders/useCreateTransferLinkedInvestment';
import { usePlacePurchaseOrder } from '../orders/usePlacePurchaseOrder';
import {
  investmentOrder,
  recurringInterval,
  type RecurringOrder,
  type SingleOrder,
} from './investmentOrder';

const REPORTING = { navigationScreen: Navigation.InvestmentVerification };

const SCHEDULED_EVENTS: Record<RecurringTransferScheduleInterval, AffiliateEventName> = {
  WEEKLY: AffiliateEventName.RecurringWeeklyInvestmentScheduled,
  BIWEEKLY: AffiliateEventName.RecurringBiweeklyInvestmentScheduled,
  MONTHLY: AffiliateEventName.RecurringMonthlyInvestmentScheduled,
  FIRST_AND_FIFTEENTH: AffiliateEventName.RecurringFirstAndFifteenthInvestmentScheduled,
};

function attributionEvents(draft: ProductInvestment) {
  const interval = recurringInterval(draft);
  return interval
    ? [AffiliateEventName.RecurringInvestmentScheduled, SCHEDULED_EVENTS[interval]]
    : [AffiliateEventName.InvestmentInitiatedExistingUser];
}

interface Outcomes {
  onPlaced: () => void;
  /** Not called when the app has acted on the failure already, as it does on an outage. */
  onError: (text: string) => void;
}

/** Places the pending investment once, as a schedule, a deposit or a purchase from cash. */
export function usePlaceInvestment(draft: ProductInvestment, { onPlaced, onError }: Outcomes) {
  const { setInvestmentSource } = useInvestments();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const schedules = useRecurringFTLinkedInvestmentsSchedules(REPORTING);
  const { createTransferLinkedInvestment } = useCreateTransferLinkedInvestment(REPORTING);
  const { placePurchaseOrder } = usePlacePurchaseOrder();
  const { submit, busy, succeeded } = useSubmitGuard({ isOrder: true });

  const handleRecurringInvestment = ({ input }: RecurringOrder) =>
    schedules.createRecurringFtLinkedInvestmentSchedule({ input });

  const handleSingleInvestment = ({ kind, input }: SingleOrder) =>
    kind === 'deposit'
      ? createTransferLinkedInvestment(input)
      : placePurchaseOrder({ variables: { input } });

  function invest(startOnDate: string | undefined) {
    const order = investmentOrder({ ...draft, startOnDate });
    if (!order) return;
    const send = (): Promise<unknown> =>
      order.kind === 'schedule' ? handleRecurringInvestment(order) : handleSingleInvestment(order);

    void submit(send, {
      onSuccess() {
        for (const event of attributionEvents(draft)) {
          void sendAffiliateEvent(event, { amountCents: draft.amountCents });
        }
        setInvestmentSource(order.kind === 'purchase' ? 'internal' : 'external');
        onPlaced();
      },
      onFailure: ({ text, handled }) => handled || onError(text),
    });
  }

  return { invest, canInvest: investmentOrder(draft) !== undefined, busy, succeeded };
}
