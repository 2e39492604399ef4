import { useEffect } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { Navigation } from '@/app/vocabulary';
import { push } from '@/platform/push';
import { supportChat } from '@/platform/support-chat';
import { useAddressReminder } from './useAddressReminder';
import { useInvestorRepayments } from './useInvestorRepayments';
import { useReviewRequest } from './useReviewRequest';

/**
 * Decides what may interrupt the investor on the home dashboard. It is a component so that a modal
 * coming or going does not draw the dashboard again.
 */
export function DashboardPrompts() {
  const { parseAndLogError } = useParseError(Navigation.Dashboard);
  const { accountIds } = useAccounts();
  const { investorRepayments } = useInvestorRepayments({ accountSecureIds: accountIds });
  const hasRepayments = Boolean(investorRepayments?.length);

  useEffect(() => {
    supportChat.hideLauncherAndMessages().catch(parseAndLogError);
    push.clearNotifications();
  }, [parseAndLogError]);

  useAddressReminder(hasRepayments);
  useReviewRequest(hasRepayments);

  return null;
}
