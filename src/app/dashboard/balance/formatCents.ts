import { currencyFormatter } from '@/app/ui/format/currencyFormatter';

/** Keeps the sign of a loss. An amount that could not be loaded reads "$-", never "$0.00". */
export const formatCents = (cents: number | undefined) =>
  cents === undefined ? '$-' : currencyFormatter.format(cents / 100, true);
