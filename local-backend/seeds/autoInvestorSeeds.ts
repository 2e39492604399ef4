/*
 * Seeds an investor whose automatic account has bought in the past and is now paused.
 */
import { established, fundedAccount, joinedCorbel, type Seed } from './builders.ts';
import { planHistory } from './history.ts';

export const autoInvestorSeeds = {
  autoPaused: {
    name: 'Paloma Reyes',
    about: 'Has paused her automatic account, which keeps $40 a month in cash',
    joined: 90,
    build(user, world) {
      const account = fundedAccount(established(user), 'INVESTOR_AUTO');
      joinedCorbel(account, 90);
      const history = planHistory(world);
      // Runs fall on days 89 and 75, as the next step of 14 days would pass 70.
      history.runAutomatically(account, 'corbel', [89, 70]);
      history.play();
      // The cash target is in cents: 4000 is $40.
      Object.assign(account.autoInvestorAccountConfig ?? {}, { paused: true, cashTarget: 4000 });
    },
  },
} satisfies Record<string, Seed>;
