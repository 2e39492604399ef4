import { IssueUserJwtDocument } from '@/app/api/generated/operations';
import { TransportError } from '@/app/frame/client/TransportError';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { useApiMutation } from '@/app/frame/requests/useApiMutation';
import { useInterval } from '@/app/ui/timing/useInterval';
import { settings } from '@/platform/settings';

const PROBE_INTERVAL_MS = 60_000;
const SERVICE_UNAVAILABLE = 503;

/** A refused log-in is an answer too. Only a 503 or an answer of GraphQL errors means "not yet". */
function isStillDown(thrown: unknown) {
  const { kind, cause } = asRequestFailure(thrown);
  if (kind === 'refused' || kind === 'noPayload') return false;
  return !(cause instanceof TransportError) || cause.statusCode === SERVICE_UNAVAILABLE;
}

/** Tries a log-in that belongs to nobody once a minute, to learn when the outage is over. */
export function useMaintenanceProbe(onOutageOver: () => void) {
  const { mutate } = useApiMutation(IssueUserJwtDocument, { report: 'none' });

  useInterval(async () => {
    const credentials = {
      email: settings.MAINTENANCE_PROBE_EMAIL,
      password: settings.MAINTENANCE_PROBE_PASSWORD,
    };
    const isDown = await mutate({ input: { credentials } }).then(() => false, isStillDown);
    if (!isDown) onOutageOver();
  }, PROBE_INTERVAL_MS);
}
