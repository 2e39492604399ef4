/*
 * Links bank accounts to a user's investment accounts, verifies them and unlinks them. A link is
 * made through Plaid, by reusing a bank the user already has, or by micro-deposits, which need a
 * later verification. Each way first requires the account to be open to a new link. The link
 * itself is the bankAccount field of the account's bank trustline, and one bank can stand on
 * several trustlines. State changes that a real bank would take time over are scheduled rather
 * than made at once.
 */
import {
  accountOf,
  accountWithTrustline,
  changeBankLater,
  linkBank,
  trustlinesOf,
} from '../world/accounts.ts';
import { requireChangeable, requireOpenToLink, verifyMicroDeposits } from '../world/bankLinks.ts';
import { isPending, weeklyTransferInLeftCents } from '../world/figures.ts';
import { byId, found, invalid, refuse } from '../world/refuse.ts';
import type { BankAccount, User } from '../world/types.ts';
import type { Resolvers } from './types.ts';

/**
 * Finds every trustline of the owner's accounts that points at this same bank object. Comparing by
 * identity works because reusing a bank stores the object itself, not a copy.
 */
const connectedTrustlines = (bank: BankAccount) =>
  bank.owner.accounts.flatMap(trustlinesOf).filter(({ bankAccount }) => bankAccount === bank);

/** By the account ids that the bank-link stand-in hands out. Any other id is refused. */
const PLAID_BANKS: Record<string, Partial<BankAccount> | undefined> = {
  checking: { bankName: 'Harborview Bank', last4Digits: '1180' },
  savings: { bankName: 'Harborview Bank', last4Digits: '2265', accountType: 'savings' },
  slow: { bankName: 'Old Ferry Trust', last4Digits: '9034', state: 'PROVISIONING' },
};
const SLOW_BANK_SECONDS = 30;

const onlyZeros = (digits: string) => /^0+$/.test(digits);

/**
 * Accounts without a bank add nothing, because flatMap drops the empty list. A bank shared by two
 * accounts appears twice, which doesn't matter for a lookup by id.
 */
const linkedBanks = (user: User) =>
  user.accounts.flatMap(({ bankTrustline }) => bankTrustline.bankAccount ?? []);

export const bankAccountsResolvers: Resolvers = {
  Mutation: {
    retrievePlaidLinkToken(_, { input }, { user }) {
      // Run only for its check: a given bank account id has to be one of the user's linked banks.
      if (input.bankAccountId) byId(linkedBanks(user), input.bankAccountId, 'Bank account');
      return { linkToken: `link-sandbox-${user.uuid}` };
    },

    connectAchWithPlaid(_, { input }, { user }) {
      const account = accountOf(user, input.accountSecureId);
      requireOpenToLink(account);
      // The public token carries the same user uuid as the link token handed out above, so a token
      // made for another user is refused.
      if (input.publicToken !== `public-sandbox-${user.uuid}`) {
        invalid('Public token is invalid');
      }
      const details = PLAID_BANKS[input.plaidAccountId];
      if (!details) invalid('The bank declined the connection');

      const bank = linkBank(account, details);
      // Only the slow bank starts in another state here. It becomes ACTIVE later, so the answer
      // below still shows it as PROVISIONING.
      if (bank.state !== 'ACTIVE') changeBankLater(bank, { state: 'ACTIVE' }, SLOW_BANK_SECONDS);
      return { fundingSource: { ...bank, uuid: `funding-source-${bank.id}` } };
    },

    connectBankAccountToUserAccount(_, { input }, { user }) {
      const account = accountOf(user, input.accountId);
      const bank = byId(linkedBanks(user), input.bankAccountId, 'Bank account');
      requireOpenToLink(account);
      if (bank.state === 'BROKEN') refuse('BROKEN_BANK_ACCOUNT', 'That bank account has failed');
      // Both accounts now share one bank object, so a later change of its state shows on each of
      // them.
      account.bankTrustline.bankAccount = bank;
      return {};
    },

    initiateMicroDepositVerification(_, { input }, { user }) {
      const { accountType, accountNumber, routingNumber } = input;
      const account = accountOf(user, input.accountSecureId);
      requireOpenToLink(account);
      // The number needs exactly nine digits, not all of them zero.
      if (!/^\d{9}$/.test(routingNumber) || onlyZeros(routingNumber)) {
        invalid('Routing number is invalid');
      }
      if (!/^\d{1,17}$/.test(accountNumber) || !['checking', 'savings'].includes(accountType)) {
        invalid('Bank account is invalid');
      }

      // An account number of zeros alone is the way to get a bank that has already failed. Other
      // numbers start out waiting for verification. The last digits come from the input:
      // 000123456789 gives 6789, and a number shorter than four digits is kept whole.
      const bank = linkBank(account, {
        bankName: 'Lantern Street Bank',
        last4Digits: accountNumber.slice(-4),
        accountType,
        state: onlyZeros(accountNumber) ? 'BROKEN' : 'PENDING_VERIFICATION',
        verificationLevel: 'MICRODEPOSITS',
      });
      // The deposits are posted later, not with this answer, so the client can see the state
      // before they arrive.
      changeBankLater(bank, { microDepositsPosted: true });
      return { trustline: account.bankTrustline };
    },

    verifyMicroDeposits(_, { input }, { user }) {
      const trustline = accountWithTrustline(user, input.trustlineId).bankTrustline;
      const bank = found(trustline.bankAccount, 'Bank account');
      verifyMicroDeposits(bank, [input.amount1Cents, input.amount2Cents]);
      return { trustline };
    },

    unlinkBankAccountFromTrustline(_, { input }, { user }) {
      const account = accountWithTrustline(user, input.trustlineId);
      // The list holds the bank trustline alone, so the id of any other trustline of the account
      // isn't accepted for unlinking.
      const trustline = byId([account.bankTrustline], input.trustlineId, 'Trustline');
      found(trustline.bankAccount, 'Bank account');
      requireChangeable(trustline);
      const transfers = user.transfers.filter((transfer) => transfer.account === account);
      // All checks stand before the link is cleared, so a refusal leaves the bank connected while
      // money is still on its way.
      if (transfers.some(isPending)) {
        refuse('PENDING_FUNDS_TRANSFERS', 'A transfer with this bank account is still pending');
      }
      // Clears this trustline only. Other accounts linked to the same bank keep it.
      trustline.bankAccount = null;
      return { trustline };
    },
  },

  Trustline: {
    account: ({ id }, _, { user }) => accountWithTrustline(user, id),
  },

  DwollaBankAccount: {
    connectedTrustlines,
    weeklyTransferInLeftCents: (bank) => weeklyTransferInLeftCents(bank.owner),
  },

  AlderquayInvestorAccount: { connectedTrustlines },
};
