import { Pressable } from '@/app/ui/buttons/Pressable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useRangeButtonSize } from './useRangeButtonSize';

interface SelectorBarProps {
  data: readonly { label: string }[];
  selectedRange: number;
  setSelectedRange: (index: number) => void;
}

/** The segmented row of ranges under a bar chart. */
export function SelectorBar({ data, selectedRange, setSelectedRange }: SelectorBarProps) {
  const styles = useStyles();
  const { size, hasLargeText } = useRangeButtonSize(data.length);

  return (
    <Block fullWidth row mt1 mb2 corner={8} role="radiogroup" aria-label="Range" style={styles.bar}>
      {data.map(({ label }, index) => {
        const isSelected = index === selectedRange;
        return (
          <Pressable
            key={label}
            role="radio"
            aria-checked={isSelected}
            onPress={() => setSelectedRange(index)}
            style={[styles.segment, size, isSelected && styles.selected]}
          >
            <CustomText
              unmask
              small={!hasLargeText}
              medium={isSelected}
              inverseColors={isSelected}
              maxFontSizeMultiplier={1}
              numberOfLines={1}
            >
              {label}
            </CustomText>
          </Pressable>
        );
      })}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  // The bar's colour shows through the gaps as the lines between segments, however they wrap.
  bar: {
    flexWrap: 'wrap',
    gap: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.primary,
    backgroundColor: colors.primary,
  },
  segment: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: sizes.base,
    paddingHorizontal: sizes.base / 2,
    backgroundColor: colors.background,
  },
  selected: { backgroundColor: colors.primary },
}));
