/*
 * Lays out one label with its amount pushed to the right edge, in larger, bold type when the row
 * is the total.
 */
import { StyleSheet } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

interface PortfolioAmountRowProps {
  label: string;
  amount: string;
  /**
   * Left out for ordinary rows, whose amounts are then semibold at normal size.
   */
  isTotal?: boolean;
}

/**
 * The label also serves as the test ID, so labels must differ within a screen for a row to be
 * found by it.
 */
export function PortfolioAmountRow({ label, amount, isTotal }: PortfolioAmountRowProps) {
  return (
    <Block row alignCenter justifyBetween mt1 testID={label} style={styles.row}>
      <CustomText unmask shrink mr1 large={isTotal} bold={isTotal}>
        {label}
      </CustomText>
      <CustomText large={isTotal} bold={isTotal} semiBold={!isTotal} containerStyle={styles.amount}>
        {amount}
      </CustomText>
    </Block>
  );
}

// Under large text the amount stands below its label.
const styles = StyleSheet.create({ row: { flexWrap: 'wrap' }, amount: { marginLeft: 'auto' } });
