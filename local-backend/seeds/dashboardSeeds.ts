/*
 * Seeds investors for the dashboard: one with a very long ledger, and one with months of Corbel
 * purchases.
 */
import { DAY_MS, daysAgo } from '../world/calendar.ts';
import { deposit, invest } from '../world/ledger.ts';
import { ordinaryInvestor, type Seed } from './builders.ts';
import { planHistory } from './history.ts';

const TRANSACTION_COUNT = 5000;
const DEPOSITS_A_DAY = 4;
/**
 * 5000 / 4 + 1 makes 1,251 days, so the last deposit still falls before today.
 */
const HISTORY_DAYS = TRANSACTION_COUNT / DEPOSITS_A_DAY + 1;

export const dashboardSeeds = {
  manyTransactions: {
    name: 'Milo Brandt',
    about: 'Rounds up every purchase: 5,000 transactions in one account',
    joined: HISTORY_DAYS,
    build(user) {
      const account = ordinaryInvestor(user);
      const start = daysAgo(HISTORY_DAYS).getTime();
      // Starts from the entries already in the ledger, so the total comes to exactly 5,000.
      for (let count = account.ledger.length; count < TRANSACTION_COUNT; count += 1) {
        const at = new Date(start + (count * DAY_MS) / DEPOSITS_A_DAY);
        // Amounts vary from $1.00 to $4.99 but are the same on every start: count 1 gives 237
        // cents.
        deposit(account, 100 + ((count * 137) % 400), { at, settled: true });
      }
    },
  },

  corbelOnly: {
    name: 'Cora Lindqvist',
    about: 'Holds only the Corbel Portfolio, with a purchase that can still be cancelled',
    joined: 330,
    build(user, world) {
      const account = ordinaryInvestor(user);
      const history = planHistory(world);
      history.depositMonthly(account, 20_000, [320, 0]);
      history.buyCorbel(account, 20_000, [195, 10]);
      history.play();
      // Bought after the history has played and without a past date, so it is a fresh purchase.
      invest(account, { security: world.corbel, cents: 15_000 });
    },
  },
} satisfies Record<string, Seed>;
