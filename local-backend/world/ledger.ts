/*
 * Moves cash in, out and between accounts, and buys, cancels and repays investments. Amounts are
 * in cents, and a ledger entry is positive when cash comes in and negative when it leaves. Bank
 * movements are recorded as a transfer on the owner and then posted to the account's ledger, while
 * purchases, repayments and credits are posted directly. Whatever is not settled at once is queued
 * with later. A failed transfer or a cancelled purchase has its entries removed, not reversed by
 * new ones.
 */
import {
  allowedDepositCents,
  cashCents,
  clearedCents,
  isPending,
  moneyAtWorkCents,
  sum,
} from './figures.ts';
import { later } from './progress.ts';
import { found, invalid, refuse } from './refuse.ts';
import { remainingCents } from './securities.ts';
import type { Account, FundsTransfer, Investment, LedgerEntry, Security } from './types.ts';
import { nextId } from './users.ts';

// Every movement of money goes through this file. Each one checks first and writes last, so a
// refusal leaves nothing behind. None is ever merged with an earlier one that looks the same.

const SETTLING_SECONDS = 300;

/** A movement happens now and stays pending for a while. Seeds date theirs and settle them. */
type Timing = { at?: Date; settled?: boolean };

type Order = { security: Security; cents: number };

/**
 * Returns the very object that is in the ledger, so repay can keep the same entry in the
 * investment's repayments.
 */
function post<Entry extends Omit<LedgerEntry, 'id'>>(account: Account, entry: Entry) {
  const posted = { id: nextId(account.owner), ...entry };
  account.ledger.push(posted);
  return posted;
}

function requireAmount(cents: number) {
  if (cents <= 0) invalid('Amount must be greater than 0');
}

function requireFunds(cents: number, availableCents: number) {
  requireAmount(cents);
  // Spending the exact balance is allowed: 250,000 out of 250,000 passes, and 250,001 is refused.
  if (cents > availableCents) refuse('INSUFFICIENT_BALANCE', 'Insufficient funds');
}

/**
 * A security that has closed has 0 cents remaining, so even the smallest order fails here. Passing
 * `at` judges the offering as it stood on that date, which lets a dated purchase precede the
 * closing.
 */
function requireOnOffer({ security, cents }: Order, at?: Date) {
  requireAmount(cents);
  if (cents > remainingCents(security, at)) {
    refuse('UNPROCESSABLE_ENTITY', `That amount of ${security.name} is no longer available`);
  }
}

const linkedBank = (account: Account) => found(account.bankTrustline.bankAccount, 'Bank account');

/**
 * Stores the transfer on the owner without touching a ledger, so callers follow it with
 * postTransfer. An id of 42 gives the transaction number T000000042.
 */
function recordTransfer(
  details: Omit<FundsTransfer, 'id' | 'transactionNumber' | 'state' | 'createdAt' | 'updatedAt'>,
  { at = new Date(), settled = false }: Timing,
): FundsTransfer {
  const { owner } = details.account;
  const id = nextId(owner);
  const pending = details.direction === 'in' ? 'PENDING_CREDIT' : 'PENDING_DEBIT';
  const transfer: FundsTransfer = {
    ...details,
    id,
    transactionNumber: `T${id.padStart(9, '0')}`,
    state: settled ? 'POSTED' : pending,
    createdAt: at,
    updatedAt: at,
  };
  owner.transfers.push(transfer);
  if (!settled) later(owner, SETTLING_SECONDS, () => settleTransfer(transfer));
  return transfer;
}

/**
 * The side is seen from the account: "from" adds the amount and names the source bank account, and
 * "to" subtracts it and names the destination. The entry keeps a reference to the transfer, by
 * which failTransfer finds it again.
 */
function postTransfer(
  account: Account,
  transfer: FundsTransfer,
  kind: LedgerEntry['kind'],
  side: 'from' | 'to',
) {
  const { amountCents, fromBankAccount, toBankAccount, createdAt } = transfer;
  const [cents, other] =
    side === 'from' ? [amountCents, fromBankAccount] : [-amountCents, toBankAccount];
  const description = `Transfer ${side} ${other.descriptiveName}`;
  post(account, { kind, at: createdAt, cents, description, transfer });
}

/** From the account's linked bank. */
export function deposit(account: Account, amountCents: number, timing: Timing = {}) {
  requireAmount(amountCents);
  // The limit is worked out for the date of the deposit, so a backdated one is measured against
  // its own time.
  if (amountCents > allowedDepositCents(account.owner, timing.at)) {
    invalid('Amount is more than your transfer limit allows');
  }
  const fromBankAccount = linkedBank(account);
  const toBankAccount = account.internalTrustline.bankAccount;
  const transfer = recordTransfer(
    { account, direction: 'in', amountCents, fromBankAccount, toBankAccount },
    timing,
  );
  postTransfer(account, transfer, 'deposit', 'from');
  return transfer;
}

/** To the account's linked bank. */
export function withdraw(account: Account, amountCents: number, timing: Timing = {}) {
  requireFunds(amountCents, cashCents(account));
  // Cash includes deposits that are still on their way, so it may cover an amount that cleared
  // money does not. The two checks are kept apart to give each case its own message.
  if (amountCents > clearedCents(account)) {
    refuse(
      'INSUFFICIENT_BALANCE',
      'You cannot transfer out newly deposited funds until it has been in your Alderquay account for 5 business days',
    );
  }
  const fromBankAccount = account.internalTrustline.bankAccount;
  const toBankAccount = linkedBank(account);
  const transfer = recordTransfer(
    { account, direction: 'out', amountCents, fromBankAccount, toBankAccount },
    timing,
  );
  postTransfer(account, transfer, 'withdrawal', 'to');
  return transfer;
}

/** Between two accounts of one user. It settles at once. */
export function moveCash(from: Account, to: Account, amountCents: number, { at }: Timing = {}) {
  if (from === to) invalid('Choose two different accounts');
  requireFunds(amountCents, clearedCents(from));
  const fromBankAccount = from.internalTrustline.bankAccount;
  const toBankAccount = to.internalTrustline.bankAccount;
  // One transfer serves both accounts and gets two entries: moving 5,000 posts -5,000 to the first
  // ledger and 5,000 to the second. Only cleared money may move, since the transfer is settled
  // from the start.
  const transfer = recordTransfer(
    { account: from, direction: 'internal', amountCents, fromBankAccount, toBankAccount },
    { at, settled: true },
  );
  postTransfer(from, transfer, 'move', 'to');
  postTransfer(to, transfer, 'move', 'from');
  return transfer;
}

function settleTransfer(transfer: FundsTransfer) {
  // By the time the queued change runs, the transfer may have failed, and it must not turn into a
  // posted one.
  if (isPending(transfer)) Object.assign(transfer, { state: 'POSTED', updatedAt: new Date() });
}

/** The bank sent it back, so it leaves the ledger, with any investment that it was to pay for. */
export function failTransfer(transfer: FundsTransfer, at = new Date()) {
  const { account, investment } = transfer;
  // The investment goes first because cancelInvestment refuses one that is no longer pending. The
  // throw then leaves the transfer and its entry as they were.
  if (investment) cancelInvestment(investment);
  account.ledger = account.ledger.filter((entry) => entry.transfer !== transfer);
  Object.assign(transfer, { state: 'FAILED', updatedAt: at });
}

/** Money that comes from no linked bank: a referral reward, or an IRA custodian's contribution. */
export function credit(
  account: Account,
  entry: { kind: 'reward' | 'deposit'; cents: number; description: string; at?: Date },
) {
  post(account, { ...entry, at: entry.at ?? new Date() });
}

/** Pays from the account's cash, deposits that are on their way included. */
export function invest(
  account: Account,
  { security, cents }: Order,
  { at = new Date(), settled = false }: Timing = {},
): Investment {
  requireFunds(cents, cashCents(account));
  requireOnOffer({ security, cents }, at);
  const investment: Investment = {
    id: nextId(account.owner),
    account,
    security,
    state: settled ? 'ACTIVE' : 'PENDING',
    purchaseAmountCents: cents,
    purchasedAt: at,
    repaidAt: null,
    repayments: [],
  };
  account.investments.push(investment);
  // The amount is taken out of what remains on offer at once, while the purchase is still pending.
  // cancelInvestment gives it back.
  security.soldCents += cents;
  const description = `Investment in ${security.name}`;
  post(account, { kind: 'purchase', at, cents: -cents, description, investment });
  if (!settled) {
    later(account.owner, SETTLING_SECONDS, () => {
      // A purchase that was cancelled during the wait must stay cancelled.
      if (investment.state === 'PENDING') investment.state = 'ACTIVE';
    });
  }
  return investment;
}

/** Buys all of the orders or none of them. */
export function investInAll(account: Account, orders: Order[], timing: Timing = {}) {
  // The total is checked first, because orders that fit one by one may exceed the cash together:
  // 200,000 and 50,001 do not fit into 250,000.
  const totalCents = sum(orders, (order) => order.cents);
  requireFunds(totalCents, cashCents(account));
  for (const order of orders) requireOnOffer(order, timing.at);
  return orders.map((order) => invest(account, order, timing));
}

/** A deposit that is invested as it is made. */
export function depositAndInvest(account: Account, order: Order, timing: Timing = {}) {
  // Checked before the deposit, which would otherwise stay behind when the offering turns out to
  // be closed. The deposit then adds the cash that invest takes, so the balance ends where it
  // began.
  requireOnOffer(order, timing.at);
  const transfer = deposit(account, order.cents, timing);
  // This link is what makes failTransfer cancel the purchase along with the deposit.
  transfer.investment = invest(account, order, timing);
  return transfer;
}

export function runAutoInvestor(account: Account, orders: Order[], timing: Timing = {}) {
  const investments = investInAll(account, orders, timing);
  const run = { id: nextId(account.owner), createdAt: timing.at ?? new Date(), investments };
  account.runs.push(run);
  return run;
}

/** Undoes a pending purchase: it leaves the account and the ledger, and the cash is back. */
export function cancelInvestment(investment: Investment) {
  if (investment.state !== 'PENDING') {
    refuse('IMMUTABLE_STATE', 'This investment can no longer be cancelled');
  }
  const { account } = investment;
  investment.state = 'CANCELLED';
  investment.security.soldCents -= investment.purchaseAmountCents;
  account.investments = account.investments.filter((other) => other !== investment);
  account.ledger = account.ledger.filter((entry) => entry.investment !== investment);
  // The purchase is also taken out of the auto-investor runs that hold it. A run left with no
  // purchases is dropped, while one that still has others remains.
  for (const run of account.runs) {
    run.investments = run.investments.filter((other) => other !== investment);
  }
  account.runs = account.runs.filter((run) => run.investments.length > 0);
  // A deposit made for this purchase stays as a plain deposit. Without its link, a later failure
  // no longer tries to cancel the investment a second time.
  for (const transfer of account.owner.transfers) {
    if (transfer.investment === investment) delete transfer.investment;
  }
}

/** A loan's payment or a Corbel disbursement. The last of the principal closes the investment. */
export function repay(
  investment: Investment,
  payment: { principalCents: number; interestCents: number; feeCents?: number; at?: Date },
) {
  const { principalCents, interestCents, feeCents = 0, at = new Date() } = payment;
  const { account, security } = investment;
  const loanPayment = principalCents > 0 ? 'Repayment' : 'Interest';
  investment.repayments.push(
    post(account, {
      kind: 'repayment',
      at,
      cents: principalCents + interestCents,
      description: `${security.type === 'LOAN' ? loanPayment : 'Disbursement'} from ${security.name}`,
      investment,
      principalCents,
      interestCents,
      feeCents,
    }),
  );
  // This has to follow the recording above, so that the payment just made can count towards what
  // is left at work.
  if (moneyAtWorkCents([investment]) === 0) {
    Object.assign(investment, { state: 'REPAID', repaidAt: at });
  }
}
