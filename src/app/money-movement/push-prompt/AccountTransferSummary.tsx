import { StyleSheet } from 'react-native';
import { TransferConnectorIcon } from '@/app/ui/icons/TransferConnectorIcon';
import { Block } from '@/app/ui/layout/Block';
import { AccountTransferCard, type AccountTransferSide } from './AccountTransferCard';

interface AccountTransferSummaryProps {
  from: AccountTransferSide;
  to: AccountTransferSide;
  /** In cents. */
  amount: number;
}

export function AccountTransferSummary({ from, to, amount }: AccountTransferSummaryProps) {
  return (
    <Block row alignCenter>
      <TransferConnectorIcon mr1 style={styles.connector} />
      <Block flex style={styles.cards}>
        <AccountTransferCard {...from} amount={-amount} />
        <AccountTransferCard {...to} amount={amount} />
      </Block>
    </Block>
  );
}

const styles = StyleSheet.create({ connector: { width: 13 }, cards: { gap: 12 } });
