import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { userInfo } from 'node:os';
import path from 'node:path';
import { chromium } from '@playwright/test';

// The headless shell comes first: it opens a page for a fraction of what a whole browser spends.
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];
const MAC_CHROME = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** `CHROMIUM_PATH`, else a browser on PATH, else one that Playwright or macOS has. */
export function findChromium() {
  if (process.env.CHROMIUM_PATH) return process.env.CHROMIUM_PATH;
  const folders = String(process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return [...onPath, chromium.executablePath(), MAC_CHROME].find((file) => existsSync(file));
}

function installChromium() {
  const run = (command: string) => spawnSync(command, { shell: true, stdio: 'inherit' });
  if (userInfo().uid === 0 && existsSync('/usr/bin/apt-get')) {
    const install = 'DEBIAN_FRONTEND=noninteractive apt-get install -y -qq';
    run(`apt-get update -qq && (${install} chromium-headless-shell || ${install} chromium)`);
  }
  if (!findChromium()) run('playwright install chromium');
}

if (import.meta.main && !findChromium()) {
  installChromium();
  if (!findChromium()) {
    console.error('Install Chromium or Chrome, and put it on PATH or name it in CHROMIUM_PATH.');
    process.exit(1);
  }
}
