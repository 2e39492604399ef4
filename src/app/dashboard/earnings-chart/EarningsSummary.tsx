import { useFontScale } from '@/app/ui/theme/useFontScale';
import { EarningsSummaryItem } from './EarningsSummaryItem';

const STACKING_FONT_SCALE = 1.2;
const MILLION_DOLLARS_IN_CENTS = 100_000_000;

interface EarningsSummaryProps {
  /** The last is the total. */
  figures: { label: string; amount: string }[];
  /** Decides for every range whether the rows are stacked, so that they keep their layout. */
  allTimeCents: number | null | undefined;
  loading: boolean;
}

export function EarningsSummary({ figures, allTimeCents, loading }: EarningsSummaryProps) {
  const { limitedFontScale } = useFontScale();
  const isLargeScale =
    limitedFontScale >= STACKING_FONT_SCALE || (allTimeCents ?? 0) > MILLION_DOLLARS_IN_CENTS;

  return figures.map(({ label, amount }, index) => (
    <EarningsSummaryItem
      key={label}
      label={label}
      amount={amount}
      loading={loading}
      isLargeScale={isLargeScale}
      isTotal={index === figures.length - 1}
    />
  ));
}
