import { strings } from '@/app/vocabulary';

const { LINK_BANK_ACCOUNT, LINK_MICRODEPOSITS } = strings;

/** The params of a `BankLinkError` that offers Plaid after another way of linking has failed. */
export function plaidInsteadParams(message: string) {
  return {
    message,
    title: LINK_MICRODEPOSITS.SORRY,
    ctaText: LINK_BANK_ACCOUNT.CTA_TRY_AGAIN,
    linkText: LINK_MICRODEPOSITS.PLAID_LINK_TEXT,
  };
}
