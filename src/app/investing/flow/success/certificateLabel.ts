import { formatCents } from '@/app/ui/format/formatCents';
import { removeCents } from '@/app/ui/format/removeCents';

const isWholeDollars = (cents: number) => cents % 100 === 0;

/** The amount between the laurels. */
export function getLabelMoney(amountCents: number) {
  const dollars = formatCents(amountCents);
  return isWholeDollars(amountCents) ? removeCents(dollars) : dollars;
}

/** Only a short, round amount is drawn at full size. The longest, such as $123,456.78, must stay whole. */
export function getLabelFontSize(amountCents: number) {
  const { length } = getLabelMoney(amountCents);
  if (length > 10) return 36;
  return isWholeDollars(amountCents) && length <= 6 ? 58 : 40;
}
