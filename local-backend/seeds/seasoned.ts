/*
 * Builds the investor with the longest past. Accounts are opened first, then a history of
 * deposits, withdrawals, investments and rewards is planned and played. Today's pending business,
 * schedules, tax records and referrals follow, and the tax records depend on what the history left
 * in the ledgers. History entries are grouped by account, not by date.
 */
import { linkBank, openAccount } from '../world/accounts.ts';
import { dayOf, daysAgo, daysAhead } from '../world/calendar.ts';
import {
  credit,
  deposit,
  failTransfer,
  invest,
  moveCash,
  runAutoInvestor,
  withdraw,
} from '../world/ledger.ts';
import { addSchedule } from '../world/schedules.ts';
import { isOnOffer } from '../world/securities.ts';
import type { Account, User, World } from '../world/types.ts';
import { nextId } from '../world/users.ts';
import { accountSinceJoining, established, joinedCorbel, type Seed } from './builders.ts';
import { planHistory } from './history.ts';
import { addTaxRecords } from './taxRecords.ts';

const REWARD_CENTS = 5000;

/**
 * Writes the ledger credit and the redeemed record from one amount and one time, so that the two
 * agree.
 */
function redeemReward(account: Account, referredUserName: string, at: Date) {
  credit(account, { kind: 'reward', cents: REWARD_CENTS, description: 'Referral reward', at });
  account.owner.redeemedRewards.push({
    referredUserName,
    referrerRewardAmount: REWARD_CENTS,
    rewardedAccount: account,
    createdAt: at,
    updatedAt: at,
    redeemedAt: at,
  });
}

/**
 * Null days mean that the friend has not finished investing. A number, even 0, marks the
 * investments as completed.
 */
function refer(user: User, world: World, referredUserName: string, daysUntilReward: number | null) {
  user.pendingReferrals.push({
    referralCampaign: world.referralCampaign,
    referredUserName,
    referrerRewardAmount: REWARD_CENTS,
    hasReferredUserCompletedInvestments: daysUntilReward !== null,
    daysUntilReward,
    createdAt: daysAgo(21),
    updatedAt: daysAgo(18),
  });
}

export const seasoned: Seed = {
  name: 'Marian Holloway',
  about: 'Four years of history in investor, automatic and IRA accounts',
  joined: 1465,
  build(user, world) {
    established(user, { accredited: true });
    const investor = accountSinceJoining(user, 'INVESTOR');
    const auto = openAccount(user, 'INVESTOR_AUTO', daysAgo(900));
    const ira = openAccount(user, 'INVESTOR_IRA', daysAgo(1100));
    // The automatic account uses the bank account that was linked for the investor account.
    auto.bankTrustline.bankAccount = linkBank(investor);
    joinedCorbel(auto, 420);

    const history = planHistory(world);
    // One day after joining at 1465; the history counts in days before today.
    history.on(1464, (past) => deposit(investor, 300_000, past));
    history.depositMonthly(investor, 40_000, [1450, 0]);
    history.on(610, (past) => withdraw(investor, 20_000, past));
    history.on(250, (past) => moveCash(investor, auto, 25_000, past));
    history.on(200, ({ at }) => failTransfer(deposit(investor, 75_000, { at, settled: true }), at));
    history.buyLoans(investor, 10, [1462, 10]);
    history.on(6, (past) => deposit(investor, 250_000, past));
    history.on(380, ({ at }) => redeemReward(investor, 'Tomas R.', at));
    history.on(95, ({ at }) => redeemReward(investor, 'Priya N.', at));

    history.on(900, (past) => deposit(auto, 200_000, past));
    history.depositMonthly(auto, 25_000, [875, 0]);
    // Buying loans stops the day before the account joins Corbel at 420, and the Corbel run takes
    // over at 409.
    history.runAutomatically(auto, 'loans', [899, 421]);
    history.runAutomatically(auto, 'corbel', [409, 10]);

    history.every(365, [1100, 0], ({ at }) =>
      credit(ira, { kind: 'deposit', cents: 300_000, description: 'IRA contribution', at }),
    );
    history.buyLoans(ira, 30, [1095, 10]);
    // Must come before addTaxRecords, which takes its years from the repayments in each ledger.
    history.play();

    // Today's business is still pending, so there is something to cancel.
    const loan = world.loans.find(isOnOffer);
    // With no loan on offer this order is left out, and the rest still goes ahead.
    if (loan) invest(investor, { security: loan, cents: 10_000 });
    runAutoInvestor(auto, [{ security: world.corbel, cents: 5000 }]);
    deposit(investor, 25_000);

    // Days count forward from today here, unlike those in the history.
    const from = (days: number) => ({ scheduleStartOn: dayOf(daysAhead(days)) });
    addSchedule(investor, { amountCents: 40_000, interval: 'MONTHLY', ...from(20) });
    addSchedule(auto, { amountCents: 25_000, interval: 'MONTHLY', ...from(25) });
    addSchedule(auto, {
      amountCents: 5000,
      interval: 'WEEKLY',
      targetSecurity: world.corbel,
      ...from(3),
    });

    addTaxRecords(user);
    refer(user, world, 'Owen B.', 12);
    refer(user, world, 'Celia M.', null);
    user.pushConfiguration = {
      id: nextId(user),
      subscribedToBonuses: true,
      subscribedToErrors: true,
      subscribedToMilestones: true,
      subscribedToNews: false,
      subscribedToSummaries: true,
      subscribedToTransfers: true,
    };
  },
};
