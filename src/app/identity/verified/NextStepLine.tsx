import { USUAL_MINIMUM_DOLLARS } from '@/app/frame/account-data/bankAccountFacts';
import { useBankAccountInfo } from '@/app/frame/account-data/useBankAccountInfo';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';

const SKELETON_LINES = [1, 2, 3];

/** Asks for a bank and a first transfer, unless the account has a bank already. */
export function NextStepLine() {
  const { accountSecureId } = useAccounts();
  const { minimumFirstTransferAmountDollars, noBankAccountLinked, loading } =
    useBankAccountInfo(accountSecureId);

  if (minimumFirstTransferAmountDollars === undefined) {
    // After a failed load nothing is known, and the button works without this line.
    if (!loading) return null;
    return SKELETON_LINES.map((line) => <CustomText key={line} loading wideBone alignCenter />);
  }

  return (
    <CustomText unmask textCenter>
      {noBankAccountLinked
        ? formatString(
            strings.CREATE_ACCOUNT.NEW_BANK_PROMPT,
            minimumFirstTransferAmountDollars ?? USUAL_MINIMUM_DOLLARS,
          )
        : strings.CREATE_ACCOUNT.READY_TO_INVEST}
    </CustomText>
  );
}
