import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { rootNavigation } from '@/app/frame/navigation/rootNavigation';
import { App } from '@/app/root/App';
import { keyValueStore } from '@/platform/key-value-store';
import { secureStore } from '@/platform/secure-store';
import { standIns } from '@/platform/stand-ins/handle';
import { createBackend, type Backend } from '../../local-backend/createBackend.ts';
import { routesBeforeFirstScreen, storesFor, type AppStart } from './AppStart';

interface RenderOptions extends AppStart {
  /** Changes the seeded world or plants a fault before the app starts. */
  prepare?: (backend: Backend) => void;
}

const currentRoute = () => standIns.navigation?.currentRoute();

/** Waits until the named screen or flow step is the one shown. */
export const expectRoute = (name: string) => waitFor(() => expect(currentRoute()).toBe(name));

export const openScreen = (name: string, params?: object) =>
  act(async () => standIns.navigation?.open(name, params));

export const pressBackKey = () => act(async () => standIns.emit('backKey', undefined));

/** Goes back as iOS's swipe does, past the screen's own back button. */
export const swipeBack = () => act(async () => rootNavigation.pop(1));

async function mount({ signedOut = false } = {}) {
  const signedIn = !signedOut && Boolean(await secureStore.get('userJwtKey'));
  standIns.navigation = undefined;
  await render(<App />);
  await waitFor(() => expect(routesBeforeFirstScreen(signedIn)).not.toContain(currentRoute()));
}

/** Starts the whole app on the stand-ins, against a local backend of its own. */
export async function renderApp({ prepare, ...start }: RenderOptions = {}) {
  const backend = createBackend();
  prepare?.(backend);
  globalThis.fetch = (url, init) => backend.fetch(String(url), init);
  standIns.set(start.standIns ?? {});

  const { secure, plain } = storesFor(start, backend);
  for (const [key, value] of Object.entries(secure)) await secureStore.set(key, value);
  for (const [key, value] of Object.entries(plain)) await keyValueStore.set(key, value);

  await mount();
  if (start.screen) await openScreen(start.screen, start.params);

  return {
    backend,
    user: userEvent.setup(),
    /** Ends the app and starts it again on what it stored. `signedOut` expects it to drop its session. */
    async restart(expected?: { signedOut: boolean }) {
      await screen.unmount();
      await mount(expected);
    },
  };
}
