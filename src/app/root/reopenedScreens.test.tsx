import { act, screen } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';

type App = Awaited<ReturnType<typeof renderApp>>;

/** Keeps an operation on the line until the returned function is called. */
function delayRequest(operation: string) {
  const serve = globalThis.fetch;
  let sendOn = () => {};
  const isDue = new Promise<void>((resolve) => (sendOn = resolve));
  globalThis.fetch = async (url, init) => {
    if (String(init?.body).includes(operation)) await isDue;
    return serve(url, init);
  };
  return () => act(async () => sendOn());
}

test.each([
  {
    name: Navigation.AQ3Settings,
    as: 'autoPaused',
    operation: 'SetAutoInvestorAccountConfig',
    change: async ({ user }: App) => user.press(await screen.findByRole('switch')),
    shows: () => screen.findByRole('switch', { checked: true }),
  },
  {
    name: Navigation.RewardsSettings,
    as: 'seasoned',
    operation: 'SetPrimaryAccount',
    async change({ user }: App) {
      const [other] = await screen.findAllByRole('radio', { checked: false });
      if (other) await user.press(other);
      await user.press(await findButton('Update Preferences'));
    },
    shows: () => screen.findByRole('radio', { checked: true }),
  },
] as const)(
  '$name shows a change that was sent before it was left and opened again',
  async ({ name, as, operation, change, shows }) => {
    const app = await renderApp({
      as,
      screen: name,
      prepare: ({ investor }) =>
        Object.assign(investor('seasoned'), { primaryAccountSecureId: null }),
    });
    await untilLoaded();
    const sendOn = delayRequest(operation);
    await change(app);
    await pressBackKey();

    await openScreen(name);
    await untilLoaded();
    await sendOn();
    expect(await shows()).toBeOnTheScreen();
  },
);
