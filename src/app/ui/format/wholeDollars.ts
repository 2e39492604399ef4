import { formatCents } from './formatCents';
import { removeCents } from './removeCents';

/** 2550 cents are "$25". Empty for a missing amount, which must not be promised to anyone as "$0". */
export function wholeDollars(cents: number | null | undefined) {
  return typeof cents === 'number' ? removeCents(formatCents(cents)) : '';
}
