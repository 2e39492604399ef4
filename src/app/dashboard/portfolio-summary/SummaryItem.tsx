import { StyleSheet } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import type { SummaryCell } from './summaryItems';

interface SummaryItemProps {
  item: SummaryCell;
  loading: boolean;
  onPressTooltip?: () => void;
}

export function SummaryItem({ item, loading, onPressTooltip }: SummaryItemProps) {
  return (
    <Block mt1 pr1 testID={item.label} style={styles.cell}>
      <CustomText unmask bold>
        {item.label}
      </CustomText>
      <CustomText large italic={item.italic} loading={loading} onPressTooltip={onPressTooltip}>
        {item.amount}
      </CustomText>
    </Block>
  );
}

const styles = StyleSheet.create({ cell: { minWidth: '50%', minHeight: 60 } });
