import { currencyFormatter } from '@/app/ui/format/currencyFormatter';

const ONE_CENT = 0.01;
const MOST_DIGITS = 10;
const FEWEST_DECIMALS = 2;

/** Splits dollars into "$1,234", ".56" and the digits that follow, which are cut, never rounded. */
export function formatBalance(amount: number) {
  if (!Number.isFinite(amount) || amount < ONE_CENT) {
    return { dollars: '$0', cents: '.00', subCents: '' };
  }

  const [whole = '0', fraction = ''] = String(amount).split('.');
  const decimals = Math.max(MOST_DIGITS - whole.length, FEWEST_DECIMALS);
  const kept = fraction.padEnd(FEWEST_DECIMALS, '0').slice(0, decimals);

  return {
    dollars: currencyFormatter.format(Number(whole), true, false),
    cents: `.${kept.slice(0, 2)}`,
    subCents: kept.slice(2),
  };
}
