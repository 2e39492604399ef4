/*
 * Puts a bold count into a sentence about holdings. The countsLros flag picks both the sentence
 * and the number, so the two choices must stay in step.
 */
import { getInvestmentSummaries } from '@/app/frame/accounts/getInvestmentSummaries';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';

/** How many loans the selected account holds, or how many investments the automatic account does. */
export function CountLine({ countsLros }: { countsLros: boolean }) {
  const { account, autoInvestorInvestmentCount } = useAccounts();
  // Falls back to 0 when the summary or its count is missing, so the sentence still holds a
  // number.
  const lroCount = getInvestmentSummaries(account).openLoanInvestmentsSummary?.securityCount ?? 0;

  return (
    <CustomText semilight left>
      {formatString(
        countsLros ? strings.LRO_DASHBOARD.SUBHEADER : strings.AQ3_DASHBOARD.TOTAL_LOANS,
        <CustomText noContainer bold>
          {countsLros ? lroCount : autoInvestorInvestmentCount}
        </CustomText>,
      )}
    </CustomText>
  );
}
