import { differenceInMonths } from 'date-fns/differenceInMonths';

type Interaction = { updatedAt?: string | null } | null | undefined;

type TransferList =
  { fundsTransferList?: { fundsTransfers?: readonly unknown[] | null } | null } | null | undefined;

const MONTHS_BETWEEN_REQUESTS = 3;
const TRANSFERS_BEFORE_FIRST_REQUEST = 2;

/** Whether to ask for feedback after a transfer. Every reason not to is logged with the reporter. */
export function checkAllowedToPromptFeedbackRequest(
  optOut: Interaction,
  lastSeen: Interaction,
  transferList: TransferList,
  reporter?: { log(message: string): void } | null,
) {
  const transfers = transferList?.fundsTransferList?.fundsTransfers;
  const refusals: string[] = [];

  if (optOut?.updatedAt) refusals.push('User has opted out of feedback request');
  if (
    lastSeen?.updatedAt &&
    differenceInMonths(Date.now(), lastSeen.updatedAt) < MONTHS_BETWEEN_REQUESTS
  ) {
    refusals.push('We showed the user this too recently.');
  }
  if (transfers && transfers.length < TRANSFERS_BEFORE_FIRST_REQUEST) {
    refusals.push('User has completed less than two fund transfers');
  }

  for (const refusal of refusals) reporter?.log(`overlay - Aborting expandBottomSheet: ${refusal}`);
  return refusals.length === 0;
}
