/*
 * Draws a score as a partly filled bar with the maximum to its right. The bar grows with the font
 * scale so that the number still fits, and the row is exposed to screen readers as one meter.
 */
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { count } from '../panel/facts';
import { PanelText } from '../panel/PanelText';
import { filledPercent } from './gradeScores';

const LARGEST_SPACING_SCALE = 2;

interface GradeBarProps {
  label: string;
  score: number | null | undefined;
  maximum: number;
}

export function GradeBar({ label, score, maximum }: GradeBarProps) {
  const { colors } = useTheme();
  const { fontScale } = useFontScale();
  // Spacing stops growing at scale 2, where it is 16, while the bar goes on: 20 high at scale 1,
  // 34 at scale 2.
  const spacing = 8 * Math.min(fontScale, LARGEST_SPACING_SCALE);
  const bar = { height: 14 * fontScale + 6, borderRadius: 10 * fontScale };
  // At 0 there is no filled part to hold the score, so it lies on the empty track.
  const filled = filledPercent(score, maximum);

  // count turns 0 into "0", which PanelText keeps; a bare 0 would be dropped.
  const scoreText = (
    <PanelText small bold numberOfLines={1} containerStyle={{ marginHorizontal: spacing }}>
      {count(score)}
    </PanelText>
  );

  return (
    <Block
      row
      alignCenter
      accessible
      role="meter"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={maximum}
      aria-valuenow={score ?? 0}
    >
      <Block flex row alignCenter backgroundColor={colors.secondary} style={bar}>
        {filled === 0 ? (
          scoreText
        ) : (
          <Block
            alignEnd
            justifyCenter
            backgroundColor={colors.primary}
            style={[bar, { width: `${filled}%` }]}
          >
            {scoreText}
          </Block>
        )}
      </Block>
      <PanelText small light right containerStyle={{ width: 3 * spacing }}>
        {maximum}
      </PanelText>
    </Block>
  );
}
