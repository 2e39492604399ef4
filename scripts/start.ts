// Starts the local backend and the app's dev server. One Ctrl-C ends both.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { createBackend } from '../local-backend/createBackend.ts';
import { DEMO_CODE, DEMO_LOGINS, DEMO_PASSWORD } from '../local-backend/seeds/investors.ts';
import { LOCAL_BACKEND_ORIGIN } from '../src/platform/stand-ins/localBackend.ts';

const APP_PORT = Number(process.env.PORT ?? 8081);
const APP_URL = `http://localhost:${APP_PORT}`;
const BACKEND_PORT = Number(new URL(LOCAL_BACKEND_ORIGIN).port);

function isFree(port: number, host?: string) {
  return new Promise<boolean>((resolve) => {
    const probe = createServer().once('error', () => resolve(false));
    probe.listen(port, host, () => probe.close(() => resolve(true)));
  });
}

async function demandPort(port: number, advice: string) {
  // On a Mac, a port that is taken on one address is still free on all of them together.
  if ((await isFree(port)) && (await isFree(port, '127.0.0.1'))) return;
  console.error(`Port ${port} is in use. ${advice}`);
  process.exit(1);
}

const isAppUp = () =>
  fetch(`${APP_URL}/status`).then(
    (response) => response.ok,
    () => false,
  );

/** Has Metro build the app, so that nobody waits at a blank page. False when it can't. */
async function buildApp() {
  console.log(
    '\nBuilding the app. The first time takes a minute, and the page is blank until then.',
  );
  const page = await fetch(APP_URL).then((response) => response.text());
  const script = /<script src="([^"]+)"/.exec(page)?.[1] ?? '';
  return fetch(new URL(script, APP_URL)).then((response) => response.ok);
}

function printWelcome(isBuilt: boolean) {
  const logins = Object.values(DEMO_LOGINS);
  const width = Math.max(...logins.map(({ email }) => email.length));
  console.log(`\nDemo log-ins (password ${DEMO_PASSWORD}, verification code ${DEMO_CODE}):\n`);
  for (const { email, about } of logins) console.log(`  ${email.padEnd(width)}  ${about}`);
  const state = isBuilt
    ? 'Alderquay is running. Open'
    : 'The build failed, as told above the log-ins. Once that is mended, open';
  console.log(`\n${state} ${APP_URL} and press Ctrl-C to stop.\n`);
}

await demandPort(BACKEND_PORT, 'The local backend needs it: is the app already running?');
await demandPort(APP_PORT, 'Stop what uses it, or choose another: PORT=8082 npm start');
await createBackend().listen(BACKEND_PORT);

const devServer = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--localhost', '--port', String(APP_PORT)],
  {
    stdio: ['ignore', 'inherit', 'inherit'],
    // One bundle. Metro takes seconds for each lazy screen that is opened for the first time.
    env: { ...process.env, EXPO_OFFLINE: '1', BROWSER: 'none', EXPO_NO_METRO_LAZY: '1' },
  },
);
devServer.on('exit', (status) => process.exit(status ?? 0));
for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => devServer.kill(signal));
}

while (!(await isAppUp())) await sleep(300);
const isBuilt = await buildApp().catch(() => false);
if (!devServer.killed) printWelcome(isBuilt);
