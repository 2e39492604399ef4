import { StyleSheet } from 'react-native';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { strings } from '@/app/vocabulary';
import { PortfolioAmountRow } from './PortfolioAmountRow';

const copy = strings.PORTFOLIO_SCREEN;

/** An amount is undefined when it could not be loaded, and then so is the sum. */
interface PortfolioAmountsProps {
  atWorkCents: number | undefined;
  availableCents: number | undefined;
  loading: boolean;
}

export function PortfolioAmounts({ atWorkCents, availableCents, loading }: PortfolioAmountsProps) {
  if (loading) return <Spinner style={styles.spinner} />;
  const isKnown = atWorkCents !== undefined && availableCents !== undefined;

  return (
    <Block>
      <PortfolioAmountRow label={copy.MONEY_AT_WORK} amount={formatSignedCents(atWorkCents)} />
      <PortfolioAmountRow
        label={copy.AVAILABLE_TO_INVEST}
        amount={formatSignedCents(availableCents)}
      />
      <Block divider my1 />
      <PortfolioAmountRow
        isTotal
        label={copy.ACCOUNT_VALUE}
        amount={formatSignedCents(isKnown ? atWorkCents + availableCents : undefined)}
      />
    </Block>
  );
}

// As tall as the three rows, so that the page does not jump when they arrive.
const styles = StyleSheet.create({ spinner: { height: 123 } });
