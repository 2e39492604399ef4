import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { removeCents } from '@/app/ui/format/removeCents';

/** The amount between the laurels. Only a short, round one is drawn at full size. */
export function certificateLabel(amountCents: number) {
  const isRound = amountCents % 100 === 0;
  const dollars = currencyFormatter.format(amountCents / 100);
  const text = isRound ? removeCents(dollars) : dollars;
  return { text, fontSize: isRound && text.length <= 6 ? 58 : 40 };
}
