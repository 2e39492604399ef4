import { AppButton } from '@/app/ui/buttons/AppButton';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { Block } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';

interface PresetAmountsProps {
  valuesInCents: readonly number[];
  amountCents: number;
  onSelect: (amountCents: number) => void;
}

export function PresetAmounts({ valuesInCents, amountCents, onSelect }: PresetAmountsProps) {
  const styles = useStyles();

  return (
    <Block
      row
      fullWidth
      alignCenter
      justifyCenter
      mt2
      role="radiogroup"
      aria-label="Preset amounts"
      style={styles.row}
    >
      {valuesInCents.map((cents, position) => (
        <Chip key={position} cents={cents} isSelected={cents === amountCents} onSelect={onSelect} />
      ))}
    </Block>
  );
}

interface ChipProps extends Pick<PresetAmountsProps, 'onSelect'> {
  cents: number;
  isSelected: boolean;
}

function Chip({ cents, isSelected, onSelect }: ChipProps) {
  const styles = useStyles();

  return (
    <AppButton
      inverse
      role="radio"
      aria-checked={isSelected}
      title={currencyFormatter.format(cents / 100, false, false)}
      numberOfLines={1}
      maxFontSizeMultiplier={1}
      onPress={() => onSelect(cents)}
      containerStyle={styles.chipContainer}
      style={[styles.chip, isSelected && styles.selectedChip]}
      textStyle={[styles.label, isSelected && styles.selectedLabel]}
    />
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: { gap: sizes.base },
  chipContainer: { flex: 1, maxWidth: 120, paddingVertical: 0 },
  chip: { minHeight: 0, backgroundColor: colors.cardBackgroundLight },
  selectedChip: { backgroundColor: colors.primary },
  label: { color: colors.bodyText, paddingHorizontal: sizes.base / 4 },
  selectedLabel: { color: colors.bodyTextInverse },
}));
