/*
 * Renders labelled figures as rows. A fact whose value is undefined is skipped, so callers can
 * pass a fixed list and leave the gaps to whenPresent. A label with an explanation gets a press
 * handler that sends the text to onPressInfo.
 */
import { DollarText } from '@/app/ui/format/DollarText';
import { Block } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { SectionProps } from '../Loan';
import type { Fact, FactValue } from './facts';
import { PanelText } from './PanelText';

interface FactListProps extends Pick<SectionProps, 'onPressInfo'> {
  /**
   * Labels serve as React keys, so they must differ within one list.
   */
  facts: Fact[];
  /** Closes the list with a line. */
  ruled?: boolean;
}

export function FactList({ facts, ruled, onPressInfo }: FactListProps) {
  const styles = useStyles();

  return (
    <Block py1 style={ruled && styles.ruled}>
      {facts.map(({ label, value, info }) =>
        value === undefined ? null : (
          <Block key={label} row alignCenter testID="loanFact" style={styles.row}>
            <PanelText
              light
              containerStyle={styles.label}
              onPressTooltip={info ? () => onPressInfo(info) : undefined}
            >
              {label}
            </PanelText>
            <Block alignEnd style={styles.value}>
              <Value value={value} />
            </Block>
          </Block>
        ),
      )}
    </Block>
  );
}

/**
 * A string is shown as it stands, which covers count and percent. Anything else is an amount from
 * dollars or roughDollars, whose fields are spread into DollarText and so choose between the full
 * and the abbreviated form.
 */
function Value({ value }: { value: FactValue }) {
  const { colors } = useTheme();
  const styles = useStyles();

  if (typeof value === 'string') {
    return (
      <PanelText bold right>
        {value}
      </PanelText>
    );
  }
  return (
    <DollarText
      {...value}
      shouldRemoveCents
      inverseColors
      color={colors.bodyTextInverse}
      style={styles.dollars}
    />
  );
}

/**
 * Label and value split the row 3 to 2, so the columns line up from row to row.
 */
const useStyles = makeStyles(({ colors, sizes }) => ({
  ruled: { borderBottomWidth: 1, borderBottomColor: colors.secondary },
  row: { paddingVertical: sizes.base * 0.75 },
  label: { flex: 3 },
  value: { flex: 2 },
  dollars: { marginBottom: 0 },
}));
