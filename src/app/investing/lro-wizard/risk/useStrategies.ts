import { useEffect, useState } from 'react';
import { PredefinedInvestmentStrategyDocument } from '@/app/api/generated/operations';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { failureText } from '@/app/frame/requests/failureText';
import { useApiQuery } from '@/app/frame/requests/useApiQuery';
import { Navigation, strings } from '@/app/vocabulary';
import { hasNoMatchingLoans, strategyItems } from './strategyItems';

const NO_AMOUNT =
  'investingAmountCents must be set in storedActiveInvestment before navigating to this screen';

/** What each strategy would buy with the amount that was chosen when the screen opened. */
export function useStrategies() {
  const { accountSecureId, storedActiveInvestment } = useAccounts();
  const { parseAndLogError } = useParseError(Navigation.ChooseRisk);
  const [amountCents] = useState(storedActiveInvestment?.investingAmountCents ?? 0);

  const { data, loading, failure } = useApiQuery(PredefinedInvestmentStrategyDocument, {
    variables: { accountSecureId: accountSecureId ?? '', amountCents },
    fetchPolicy: 'cache-and-network',
    screen: Navigation.ChooseRisk,
  });
  const strategies = data?.predefinedInvestmentStrategies;

  useEffect(() => {
    if (!amountCents) parseAndLogError(NO_AMOUNT);
  }, [amountCents, parseAndLogError]);

  function message() {
    if (failure) return failureText(failure);
    if (hasNoMatchingLoans(strategies)) return 'There are no matching LROs currently available';
    return amountCents ? null : strings.RESULTS.ERROR_MESSAGE;
  }

  return {
    items: strategyItems(strategies, amountCents),
    loading: loading && !data,
    message: message(),
  };
}
