import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { FieldLabel } from './FieldLabel';

export interface SummaryRow {
  label: string;
  value: string | null | undefined;
}

interface VerificationLayoutProps {
  items: readonly SummaryRow[];
  amountCents?: number;
}

export function VerificationLayout({ items, amountCents }: VerificationLayoutProps) {
  const styles = useStyles();

  return (
    <Block fullWidth>
      {amountCents ? (
        <CustomText
          xxxlarge
          medium
          textCenter
          my2
          maxFontSizeMultiplier={1.2}
          style={styles.amount}
        >
          {formatCents(amountCents)}
        </CustomText>
      ) : null}
      {items.map(({ label, value }) => (
        <Block key={label} divider pb1>
          <FieldLabel>{label}</FieldLabel>
          <CustomText semilight medium>
            {value}
          </CustomText>
        </Block>
      ))}
    </Block>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  amount: { lineHeight: sizes.bodyTextXXXLarge * 1.5 },
}));
