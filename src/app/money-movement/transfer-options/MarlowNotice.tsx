import { useMarlowAccount } from '@/app/frame/account-data/useMarlowAccount';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AccountTypeName, formatString, strings, TransferActivityType } from '@/app/vocabulary';
import { useStartTransfer } from './useStartTransfer';

/** Offers to move out whatever is still held in the discontinued Marlow account. */
export function MarlowNotice() {
  const { colors } = useTheme();
  const { accountSecureId, setStoredFundsTransfer } = useAccounts();
  const { currentBalanceCents, marlowAlderquayBankAccount } = useMarlowAccount();
  const { startOneTimeTransfer } = useStartTransfer();
  if (!currentBalanceCents) return null;

  const handleMarlowTransfer = () => {
    setStoredFundsTransfer({
      transferActivityType: TransferActivityType.OneTime,
      amountCents: currentBalanceCents,
      fromBankAccountId: marlowAlderquayBankAccount?.id,
      fromAccountType: AccountTypeName.InvestorZaziv,
      toAccountId: accountSecureId ?? undefined,
    });
    return startOneTimeTransfer();
  };

  const balance = formatCents(currentBalanceCents);
  return (
    <Block role="alert" mt1 p2 corner={16} backgroundColor={colors.accent5}>
      <CustomText inverseColors medium defaultLineHeight>
        {formatString(strings.TRANSFERS.MARLOW_BALANCE, balance)}
      </CustomText>
      <CustomText unmask inverseColors bold underline alignEnd mt1 onPress={handleMarlowTransfer}>
        {strings.TRANSFERS.MARLOW_BALANCE_CTA}
      </CustomText>
    </Block>
  );
}
