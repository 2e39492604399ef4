import type { Account } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { formatSignedCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AccountTypeName, AppConstants, Navigation, strings } from '@/app/vocabulary';
import { useInvestableFundsAmountCents } from './useInvestableFundsAmountCents';

interface DashboardInvestCtaProps {
  /** The selected account when absent. */
  account?: Account | null;
  /** Shows the sum over all the user's accounts. */
  showTotal?: boolean;
  /** No single account is chosen, so there is none to invest from. */
  allAccounts?: boolean;
  /** Receives the reason why "Invest" led nowhere. */
  setError?: (message: string) => void;
}

const totalInvestableCents = (accounts: Account[]) =>
  accounts.reduce(
    (total, account) => total + (account.investorBalanceInformation?.investibleBalanceCents ?? 0),
    0,
  );

/** The money that can be invested now, with the ways to add to it and to invest it. */
export function DashboardInvestCta({
  account: givenAccount,
  showTotal,
  allAccounts,
  setError,
}: DashboardInvestCtaProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { account: selectedAccount, accounts } = useAccounts();
  const account = givenAccount ?? selectedAccount;
  const { investableFundsAmountCents } = useInvestableFundsAmountCents(account);
  if (!account) return null;

  const shownCents = showTotal ? totalInvestableCents(accounts) : investableFundsAmountCents;
  const canInvest =
    account.type !== AccountTypeName.InvestorAuto && !allAccounts && investableFundsAmountCents > 0;

  function invest() {
    if (investableFundsAmountCents < AppConstants.MINIMUM_INVESTMENT_CENTS) {
      setError?.(strings.DASHBOARD.MINIMUM_INVESTMENT);
      return;
    }
    navigation.navigate(Navigation.ChooseAmount, {
      availableBalanceCents: investableFundsAmountCents,
    });
  }

  return (
    <Block pt1>
      <CustomText large semiBold textCenter>
        {formatSignedCents(shownCents)}
      </CustomText>
      <Block row justifyCenter style={styles.buttons}>
        {account.type !== AccountTypeName.InvestorIra && (
          <AppButton
            title={strings.LRO_DASHBOARD.CTA_ADD_FUNDS}
            containerStyle={styles.button}
            onPress={() => navigation.navigate(Navigation.MoveFundsFlow)}
          />
        )}
        {canInvest && (
          <AppButton
            inverse
            testID="investButton0"
            title={strings.LRO_DASHBOARD.CTA_INVEST}
            backgroundColor={colors.background}
            containerStyle={[styles.button, styles.half]}
            style={styles.outline}
            onPress={invest}
          />
        )}
      </Block>
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  buttons: { columnGap: sizes.base * 1.5 },
  button: { flex: 1, paddingTop: sizes.base * 2, paddingBottom: 0 },
  half: { maxWidth: '50%' },
  outline: { borderWidth: 1, borderColor: colors.separator },
}));
