import { Pressable } from '@/app/ui/buttons/Pressable';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useRangeButtonSize } from '../useRangeButtonSize';

interface RangeButtonsProps extends BlockProps {
  labels: readonly string[];
  selectedIndex: number;
  onSelect: (index: number) => void;
}

export function RangeButtons({ labels, selectedIndex, onSelect, ...props }: RangeButtonsProps) {
  const styles = useStyles();
  const { size } = useRangeButtonSize(labels.length);

  return (
    <Block row mx2 role="radiogroup" aria-label="Range" style={styles.row} {...props}>
      {labels.map((label, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={label}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(index)}
            style={[styles.button, size]}
          >
            <Block alignCenter style={[styles.pill, isSelected && styles.selected]}>
              <CustomText unmask medium={isSelected} inverseColors={isSelected}>
                {label}
              </CustomText>
            </Block>
          </Pressable>
        );
      })}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: { flexWrap: 'wrap' },
  button: { padding: sizes.base },
  pill: { borderRadius: sizes.base * 2 },
  selected: { backgroundColor: colors.primaryTranslucent },
}));
