import { formatCents } from '@/app/ui/format/formatCents';
import { LogoBadgeIcon } from '@/app/ui/icons/LogoBadgeIcon';
import { MenuIcon } from '@/app/ui/icons/MenuIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';

export interface AccountTransferSide {
  bankName: string;
  accountDetail: string;
}

interface AccountTransferCardProps extends AccountTransferSide {
  /** In cents, negative for money that leaves. */
  amount: number;
}

export function AccountTransferCard({ bankName, accountDetail, amount }: AccountTransferCardProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const isCredit = amount > 0;

  return (
    <Block row alignCenter px2 py1 style={styles.card}>
      {bankName === strings.TRANSFERS.ALDERQUAY ? (
        <LogoBadgeIcon style={styles.badge} />
      ) : (
        <MenuIcon backgroundColor={colors.white} style={styles.badge} />
      )}
      <Block flex mx1>
        <CustomText small bold>
          {bankName}
        </CustomText>
        <CustomText xsmall>{accountDetail}</CustomText>
      </Block>
      <CustomText semiBold color={isCredit ? colors.success : colors.black} style={styles.amount}>
        {`${isCredit ? '+' : '-'}${formatCents(Math.abs(amount))}`}
      </CustomText>
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  card: { minHeight: 62, borderRadius: 10, backgroundColor: colors.backgroundSecondary },
  badge: { width: 30, height: 30 },
  amount: { fontSize: 15 },
}));
