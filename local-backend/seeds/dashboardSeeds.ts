import { DAY_MS, daysAgo } from '../world/calendar.ts';
import { deposit } from '../world/ledger.ts';
import { ordinaryInvestor, type Seed } from './builders.ts';

const TRANSACTION_COUNT = 5000;
const DEPOSITS_A_DAY = 4;
const HISTORY_DAYS = TRANSACTION_COUNT / DEPOSITS_A_DAY + 1;

export const dashboardSeeds = {
  manyTransactions: {
    name: 'Milo Brandt',
    about: 'Rounds up every purchase: 5,000 transactions in one account',
    joined: HISTORY_DAYS,
    build(user) {
      const account = ordinaryInvestor(user);
      const start = daysAgo(HISTORY_DAYS).getTime();
      for (let count = account.ledger.length; count < TRANSACTION_COUNT; count += 1) {
        const at = new Date(start + (count * DAY_MS) / DEPOSITS_A_DAY);
        deposit(account, 100 + ((count * 137) % 400), { at, settled: true });
      }
    },
  },
} satisfies Record<string, Seed>;
