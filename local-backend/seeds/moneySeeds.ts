/*
 * Defines demo investors whose money is in a particular state: idle cash, a failed deposit,
 * automatic investing or an open promotion. Each build receives a user, sets up the account and
 * changes it in place. Where there is a longer past, build plans the entries first and calls play
 * once, after the last of them.
 */
import { dayOf, daysAgo, daysAhead } from '../world/calendar.ts';
import { deposit, failTransfer } from '../world/ledger.ts';
import {
  established,
  fundedAccount,
  joinedCorbel,
  ordinaryInvestor,
  type Seed,
} from './builders.ts';
import { planHistory } from './history.ts';

export const moneySeeds = {
  funded: {
    name: 'Freya Nakamura',
    about: 'One investor account with $2,500 in cash and nothing invested',
    build: (user) => ordinaryInvestor(user),
  },
  failedTransfer: {
    name: 'Felix Oduya',
    about: 'His latest deposit failed',
    build(user) {
      // The deposit counts as settled four days ago and fails two days ago, so both events are
      // already past.
      const transfer = deposit(ordinaryInvestor(user), 50_000, { at: daysAgo(4), settled: true });
      failTransfer(transfer, daysAgo(2));
    },
  },
  autoOnly: {
    name: 'Astrid Coyle',
    about: 'Only an automatic account, invested in the Corbel Portfolio',
    joined: 200,
    build(user, world) {
      const account = fundedAccount(established(user), 'INVESTOR_AUTO');
      joinedCorbel(account, 200);
      const history = planHistory(world);
      // Monthly deposits start 15 days after joining, and automatic investing starts one day
      // after.
      history.depositMonthly(account, 20_000, [185, 0]);
      history.runAutomatically(account, 'corbel', [199, 10]);
      history.play();
    },
  },
  autoBeforeCorbel: {
    name: 'Arlo Finch',
    about: 'An automatic account that still buys loans, and is offered the Corbel upgrade',
    joined: 500,
    build(user, world) {
      const account = fundedAccount(established(user), 'INVESTOR_AUTO');
      // Set before the history is planned, and in keeping with the 'loans' run below.
      if (account.autoInvestorAccountConfig) account.autoInvestorAccountConfig.strategy = 'DEFAULT';
      const history = planHistory(world);
      history.depositMonthly(account, 20_000, [485, 0]);
      history.runAutomatically(account, 'loans', [499, 10]);
      history.play();
    },
  },
  promotion: {
    name: 'Petra Lindqvist',
    about: 'Is offered a reward for every $1,000 that she transfers and invests',
    build(user) {
      // The dates are reckoned from today, so sign-up is open whenever the seed is built. At $50
      // for each $1,000, the $500 limit is reached at $10,000.
      ordinaryInvestor(user).transferInvestPromotion = {
        earnedAmountCents: 0,
        investedAmountCents: 0,
        transferredAmountCents: 0,
        transferInvestPromo: {
          type: 'transfer_and_invest',
          rewardAmountCents: 5000,
          thresholdCents: 100_000,
          maxRewardCents: 50_000,
          signupStartOn: dayOf(daysAgo(7)),
          signupEndOn: dayOf(daysAhead(14)),
          promoEndOn: dayOf(daysAhead(30)),
          termsAndConditionsUrl: 'https://www.example.com/promotions/transfer-and-invest',
        },
      };
    },
  },
} satisfies Record<string, Seed>;
