import { isOnProbation } from '@/app/frame/accounts/trustlines';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { BankAccountStatus, formatString, strings } from '@/app/vocabulary';

const { MANAGE_ACCOUNTS } = strings;

export type CardIntent =
  'remove' | 'link' | 'verifyDeposits' | 'contactSupport' | 'explainProbation';

export interface CardContent {
  intent: CardIntent;
  action: string;
  description: string;
  alert?: string;
  showsHourglass?: boolean;
}

interface CardFacts {
  status: BankAccountStatus | null;
  descriptiveName?: string | null;
  probationEndsOn?: string | null;
  /** A bank that is still being set up can move money already, so it needs no alert. */
  allowsPending: boolean;
}

function probationContent({ descriptiveName, probationEndsOn }: CardFacts): CardContent {
  const day = formatCalendarDay(probationEndsOn, 'MM/dd/yyyy');
  return {
    intent: 'explainProbation',
    action: formatString(MANAGE_ACCOUNTS.CHANGES_ALLOWED_AFTER, day),
    description: descriptiveName ?? MANAGE_ACCOUNTS.NO_BANK_ACCOUNT_CONNECTED,
  };
}

function statusContent({ status, descriptiveName, allowsPending }: CardFacts): CardContent {
  const description = descriptiveName ?? '';

  switch (status) {
    case BankAccountStatus.Active:
      return { intent: 'remove', action: MANAGE_ACCOUNTS.REMOVE_ACCOUNT, description };
    case BankAccountStatus.Provisioning:
    case BankAccountStatus.Waiting:
      return {
        intent: 'remove',
        action: MANAGE_ACCOUNTS.REMOVE_ACCOUNT,
        description,
        alert: allowsPending ? undefined : MANAGE_ACCOUNTS.ALERT_ACCOUNT_PENDING,
        showsHourglass: status === BankAccountStatus.Waiting,
      };
    case BankAccountStatus.ReadyToLink:
      return {
        intent: 'link',
        action: MANAGE_ACCOUNTS.LINK_ACCOUNT,
        description: MANAGE_ACCOUNTS.LINK_ACCOUNT_DESC,
      };
    case BankAccountStatus.NeedsUnlink:
      return {
        intent: 'link',
        action: MANAGE_ACCOUNTS.UNLINK_ACCOUNT,
        description: MANAGE_ACCOUNTS.UNLINK_ACCOUNT_DESC,
      };
    case BankAccountStatus.PendingMicroDepositCreation:
    case BankAccountStatus.PendingMicroDepositVerification:
      return {
        intent: 'verifyDeposits',
        action: MANAGE_ACCOUNTS.VERIFY_DEPOSITS,
        description,
        alert: MANAGE_ACCOUNTS.VERIFY_DEPOSITS_DESCRIPTION,
        showsHourglass: status === BankAccountStatus.PendingMicroDepositVerification,
      };
    default:
      return {
        intent: 'contactSupport',
        action: MANAGE_ACCOUNTS.CONTACT_SUPPORT,
        description: MANAGE_ACCOUNTS.CONTACT_SUPPORT_DESCRIPTION,
      };
  }
}

/** What a bank's card says, and the one thing that it offers. Probation wins over any status. */
export function cardContent(facts: CardFacts) {
  return isOnProbation(facts.probationEndsOn) ? probationContent(facts) : statusContent(facts);
}
