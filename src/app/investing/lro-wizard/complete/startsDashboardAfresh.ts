import { differenceInDays } from 'date-fns/differenceInDays';

const LARGE_PURCHASE_CENTS = 100_000;
const ESTABLISHED_AFTER_DAYS = 30;

/** Whether this is an established investor's large purchase, which ends on a new dashboard. */
export function startsDashboardAfresh(
  amountCents: number,
  createdAt: Date | null,
  now = new Date(),
) {
  return (
    createdAt !== null &&
    amountCents >= LARGE_PURCHASE_CENTS &&
    differenceInDays(now, createdAt) >= ESTABLISHED_AFTER_DAYS
  );
}
