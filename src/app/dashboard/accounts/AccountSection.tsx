import type { ReactNode } from 'react';
import type { Account } from '@/app/api/records';
import { getInvestmentSummaries } from '@/app/frame/accounts/getInvestmentSummaries';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';

interface AccountSectionProps {
  /** Without one there is no balance to show. */
  account?: Account;
  loading?: boolean;
  showDivider?: boolean;
  /** Drawn under the row, above its divider. */
  children?: ReactNode;
}

/** An account's name and what it has invested. */
export function AccountSection({
  account,
  loading,
  showDivider = true,
  children,
}: AccountSectionProps) {
  const styles = useStyles();
  const { totalBalanceCents } = getInvestmentSummaries(account);

  return (
    <Block divider={showDivider}>
      <Block row alignCenter justifyBetween style={styles.row}>
        <CustomText shrink loading={loading} style={styles.text}>
          {account?.nickname?.replace(' Account', '')}
        </CustomText>
        <CustomText semiBold style={styles.text} containerStyle={styles.amount}>
          {account ? formatSignedCents(totalBalanceCents) : '$ -'}
        </CustomText>
      </Block>
      {children}
    </Block>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  row: { flexWrap: 'wrap', columnGap: sizes.base * 2, paddingVertical: sizes.base * 1.5 },
  text: { fontSize: 18 },
  amount: { marginLeft: 'auto' },
}));
