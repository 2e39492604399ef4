import { currencyFormatter } from './currencyFormatter';

/** 2550 cents are "$25.50". An amount that is not known reads "$-", never "$0.00". */
export const formatCents = (cents: number | null | undefined) =>
  currencyFormatter.format((cents ?? NaN) / 100);

/** Keeps the sign of a loss, which `formatCents` writes as "$0.00". */
export const formatSignedCents = (cents: number | undefined) =>
  currencyFormatter.format((cents ?? NaN) / 100, true);
