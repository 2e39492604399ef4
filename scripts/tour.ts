// Saves a picture of every screen, at two phone sizes, from the exported browser build.
import { spawnSync } from 'node:child_process';
import { rmSync } from 'node:fs';

const FOLDER = 'screenshots';

rmSync(FOLDER, { recursive: true, force: true });
const { status } = spawnSync('playwright test e2e/tour', {
  shell: true,
  stdio: 'inherit',
  env: { ...process.env, TOUR_SCREENSHOTS: FOLDER },
});
console.log(`\nThe screenshots are in ${FOLDER}/.`);
process.exitCode = status ?? 1;
