import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';

interface EarningsSummaryItemProps {
  label: string;
  amount: string;
  loading?: boolean;
  /** Puts the amount under the label. */
  isLargeScale?: boolean;
  isTotal?: boolean;
}

export function EarningsSummaryItem({
  label,
  amount,
  loading,
  isLargeScale,
  isTotal,
}: EarningsSummaryItemProps) {
  const styles = useStyles();

  return (
    <Block
      testID={label}
      style={[styles.item, !isLargeScale && styles.row, isTotal && styles.total]}
    >
      <CustomText unmask shrink xlarge={isTotal}>
        {label}
      </CustomText>
      <CustomText semiBold xlarge={isTotal} loading={loading} boneStyle={styles.bone}>
        {amount}
      </CustomText>
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  item: { paddingTop: sizes.base, paddingBottom: sizes.base },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: sizes.base,
  },
  total: {
    marginTop: sizes.base,
    paddingTop: sizes.base * 2,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  bone: { width: sizes.base * 10, height: sizes.base * 3 },
}));
