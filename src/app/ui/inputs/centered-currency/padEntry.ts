import { currencyFormatter } from '@/app/ui/format/currencyFormatter';

export const PAD_ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['.', '0', 'delete'],
] as const;

export type PadKey = (typeof PAD_ROWS)[number][number];

/** An amount as typed so far. The cents alone cannot tell "10." from "10.0". */
export interface PadEntry {
  cents: number;
  /** How many digits follow the decimal point, or null before the point is typed. */
  decimals: number | null;
}

/** The entry for an amount that was not typed on the pad. */
export function padEntry(cents: number): PadEntry {
  if (cents % 10 > 0) return { cents, decimals: 2 };
  return { cents, decimals: cents % 100 > 0 ? 1 : null };
}

/** The entry after a key, or null when the key is refused. */
export function pressKey(entry: PadEntry, key: PadKey, maxCents: number): PadEntry | null {
  if (key === 'delete') return withoutLastKey(entry);
  if (key === '.') return { ...entry, decimals: entry.decimals ?? 0 };

  const next = withDigit(entry, Number(key));
  return next && next.cents <= maxCents ? next : null;
}

export function padText({ cents, decimals }: PadEntry) {
  const text = currencyFormatter.formatForNumberPad(cents / 100, decimals !== null);
  const point = text.indexOf('.');
  return point < 0 ? text : text.padEnd(point + 1 + (decimals ?? 0), '0');
}

function withDigit({ cents, decimals }: PadEntry, digit: number): PadEntry | null {
  if (decimals === null) return { cents: cents * 10 + digit * 100, decimals };
  if (decimals === 0) return { cents: cents + digit * 10, decimals: 1 };
  if (decimals === 1) return { cents: cents + digit, decimals: 2 };
  return null;
}

function withoutLastKey({ cents, decimals }: PadEntry): PadEntry {
  if (decimals === null) return { cents: Math.floor(cents / 1000) * 100, decimals };
  if (decimals === 0) return { cents, decimals: null };
  if (decimals === 1) return { cents: cents - (cents % 100), decimals: 0 };
  return { cents: cents - (cents % 10), decimals: 1 };
}
