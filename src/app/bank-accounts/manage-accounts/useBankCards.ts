import type { Account, Trustline } from '@/app/api/records';
import { useApiConfiguration } from '@/app/frame/account-data/useApiConfiguration';
import { bankAccountStatus } from '@/app/frame/accounts/bankAccountStatus';
import { getAchTrustlines } from '@/app/frame/accounts/trustlines';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { ApiConfigurations, DarkFlag, formatString, Navigation, strings } from '@/app/vocabulary';
import { supportChat } from '@/platform/support-chat';
import { cardContent, type CardContent, type CardIntent } from './cardContent';

const DEFAULT_PROBATION_DAYS = 180;

interface BankLink {
  account: Account;
  achTrustline: Trustline;
}

/** One card for each of the user's bank links. A press acts on the card's own account. */
export function useBankCards(confirmRemoval: (trustlineId: string) => void) {
  const { accounts, setSelectedAccountId, isInternationalInvestor } = useAccounts();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { parseAndLogError } = useParseError(Navigation.ManageBankAccounts);
  const { apiConfigurationValue: probationDays } = useApiConfiguration(
    ApiConfigurations.BANK_ACCOUNT_PROBATIONARY_PERIOD_DAYS,
  );
  const navigation = useAppNavigation();
  const allowsPending = getBooleanFeatureFlag(DarkFlag.AllowTransferInWithPendingBankAccount);

  const actions: Record<CardIntent, (link: BankLink, content: CardContent) => unknown> = {
    remove: ({ achTrustline }) => confirmRemoval(achTrustline.id),

    link({ account }) {
      setSelectedAccountId(account.id);
      navigation.navigate(
        isInternationalInvestor ? Navigation.InternationalLanding : Navigation.LinkBankAccount,
      );
    },

    verifyDeposits({ account }) {
      setSelectedAccountId(account.id);
      navigation.navigate(Navigation.VerifyDeposits);
    },

    contactSupport: () => supportChat.present().catch(parseAndLogError),

    explainProbation(_, { action }) {
      const description = formatString(
        strings.MANAGE_ACCOUNTS.PROBATIONARY_PERIOD_DESCRIPTION,
        probationDays ?? DEFAULT_PROBATION_DAYS,
      );
      navigation.navigate(Navigation.TooltipModal, {
        showFooter: false,
        items: [{ title: action, description, showContactSupport: true }],
      });
    },
  };

  function cardFor(link: BankLink) {
    const { account, achTrustline } = link;
    const content = cardContent({
      status: bankAccountStatus(achTrustline),
      descriptiveName: achTrustline.bankAccount?.descriptiveName,
      probationEndsOn: achTrustline.bankAccountProbationEndsOn,
      allowsPending,
    });

    return {
      id: achTrustline.id,
      cardHeader: account.nickname,
      content,
      onPress: () => actions[content.intent](link, content),
    };
  }

  return accounts.flatMap((account) =>
    getAchTrustlines(account).map((achTrustline) => cardFor({ account, achTrustline })),
  );
}
