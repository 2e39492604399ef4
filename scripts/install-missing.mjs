// Runs before anything is installed, on whatever Node the machine has: built-in modules only.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';

const STAMP = 'node_modules/.installed-from';
const sources = ['package-lock.json', ...readdirSync('patches').map((name) => `patches/${name}`)];
const digest = sources
  .reduce((hash, file) => hash.update(readFileSync(file)), createHash('sha256'))
  .digest('hex');

if (process.env.npm_lifecycle_event === 'postinstall') {
  writeFileSync(STAMP, digest);
} else if (!existsSync(STAMP) || readFileSync(STAMP, 'utf8') !== digest) {
  console.log('Installing dependencies. The first time takes a few minutes.');
  // From scratch, because a changed patch does not apply over its earlier self.
  const { status } = spawnSync('npm ci --include=dev --loglevel=error', {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(1);
}
