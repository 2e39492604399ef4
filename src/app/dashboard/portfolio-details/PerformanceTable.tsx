import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { strings } from '@/app/vocabulary';
import type { PerformanceFigures } from './getAQ3PortfolioPerformanceData';
import { Swatch } from './Swatch';

const copy = strings.PORTFOLIO_DETAIL;

interface PerformanceTableProps {
  nameTitle: string;
  rateTitle: string;
  rows: (PerformanceFigures & { name: string; color?: string })[];
}

export function PerformanceTable({ nameTitle, rateTitle, rows }: PerformanceTableProps) {
  return (
    <Block fullWidth>
      <Row isTitle name={nameTitle} count={copy.QUANTITY} rate={rateTitle} amount={copy.INVESTED} />
      {rows.map(({ name, color, quantity, averageRate, dollarAmountInvested }) => (
        <Row
          key={name}
          name={name}
          color={color}
          count={String(quantity)}
          rate={`${averageRate}%`}
          amount={currencyFormatter.format(dollarAmountInvested)}
        />
      ))}
    </Block>
  );
}

interface RowProps extends Record<'name' | 'count' | 'rate' | 'amount', string> {
  color?: string;
  isTitle?: boolean;
}

function Row({ name, count, rate, amount, color, isTitle }: RowProps) {
  const styles = useStyles();
  const isStacked = useFontScale().fontScale > 1;
  const column = !isStacked && styles.column;
  const figures = isStacked ? [`${count} & ${rate}`] : [count, rate];

  return (
    <Block row={!isStacked} divider style={[styles.row, isTitle && styles.titles]}>
      <Block row alignCenter style={column}>
        {color ? <Swatch color={color} /> : null}
        <CustomText bold={isTitle}>{name}</CustomText>
      </Block>
      {figures.map((figure) => (
        <CustomText key={figure} bold={isTitle} containerStyle={column}>
          {figure}
        </CustomText>
      ))}
      <CustomText right bold={isTitle} containerStyle={!isStacked && styles.amount}>
        {amount}
      </CustomText>
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: { paddingVertical: sizes.base / 2 },
  titles: { borderBottomColor: colors.bodyText },
  // A sixth of the row, but never too narrow for its title.
  column: { width: `${100 / 6}%`, minWidth: 66 },
  amount: { flex: 1 },
}));
