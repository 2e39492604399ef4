// Runs before anything is installed, on whatever Node the machine has: built-in modules only.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const STAMP = 'node_modules/.installed-lockfile';
const lockfile = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');

if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== lockfile) {
  console.log('Installing dependencies. The first time takes a few minutes.');
  const command = existsSync('node_modules') ? 'install' : 'ci';
  const { status } = spawnSync(`npm ${command} --include=dev --loglevel=error`, {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(1);
  writeFileSync(STAMP, lockfile);
}
