import { use } from 'react';
import { RecordAffiliateEventDocument } from '@/app/api/generated/operations';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { type AffiliateEventName, AffiliateEventProvider } from '@/app/vocabulary';
import { attribution } from '@/platform/attribution';
import { settings } from '@/platform/settings';
import { AccountsContext } from '../accounts/useAccounts';
import { isAbandoned } from '../client/TransportError';
import { asRequestFailure } from '../requests/RequestFailure';
import { useApiMutation } from '../requests/useApiMutation';

interface EventValues {
  amountCents?: number | null;
}

async function sendToAttribution(name: AffiliateEventName, values: EventValues) {
  const summary = `appsFlyer send ${name} ${JSON.stringify(values)}`;
  try {
    console.log(summary, await attribution.logEvent(name, (values.amountCents ?? 0) / 100));
  } catch (error) {
    console.error('Error Sending Attribution Event: ', summary, error);
  }
}

/** `sendAffiliateEvent` never changes and never fails. */
export function useAffiliateEvent() {
  // Sign-up screens send events too, from outside the accounts provider.
  const userCustomerUuid = use(AccountsContext)?.uuid ?? null;
  const { mutate } = useApiMutation(RecordAffiliateEventDocument, { report: 'none' });

  const sendAffiliateEvent = useStableCallback(
    async (name: AffiliateEventName, values?: EventValues) => {
      const affiliateEvent = { provider: AffiliateEventProvider.Appsflyer, name, userCustomerUuid };
      try {
        await mutate({ input: { affiliateEvent } });
      } catch (thrown) {
        const { kind, cause } = asRequestFailure(thrown);
        // The attribution service may know the next user by now.
        if (isAbandoned(cause)) return;
        if (kind === 'transport') console.log('Error Sending Affiliate Event: ', cause);
      }
      if (settings.ENV === 'deploy') void sendToAttribution(name, values ?? {});
    },
  );

  return { sendAffiliateEvent };
}
