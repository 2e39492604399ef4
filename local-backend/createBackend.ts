import type { InvestorKey } from './seeds/investors.ts';
import { seedWorld } from './seeds/seedWorld.ts';
import { createControls } from './server/controls.ts';
import { graphqlEndpoint } from './server/graphqlEndpoint.ts';
import { inProcessFetch } from './server/inProcess.ts';
import { listen } from './server/listen.ts';
import { routes } from './server/routes.ts';
import { issueToken } from './server/tokens.ts';
import { applyChanges } from './world/progress.ts';

export type Backend = ReturnType<typeof createBackend>;

/** A backend with a freshly seeded world that it shares with no other. */
export function createBackend() {
  const { world, investor } = seedWorld();
  const { receive, controls } = createControls();
  let isProgressHeld = false;
  const handle = routes(
    world,
    graphqlEndpoint({ world, receive, isProgressHeld: () => isProgressHeld }),
  );

  return {
    ...controls,
    world,
    investor,
    fetch: inProcessFetch(handle),
    listen: (port = 0) => listen(handle, port),

    /** Bare JWTs. The lifetime is the user token's; a negative one gives an expired token. */
    tokensFor: (key: InvestorKey, lifetimeSeconds?: number) => ({
      consumerJwt: issueToken('consumer'),
      userJwt: issueToken('user', investor(key).id, lifetimeSeconds),
    }),

    /** From now on identity checks, bank accounts and pending money wait for `moveOn`. */
    holdProgress() {
      isProgressHeld = true;
    },

    /** Takes everything that is waiting one step on, at once. */
    moveOn() {
      for (const user of world.users) applyChanges(user);
    },
  };
}
