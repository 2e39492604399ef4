// Runs every check. Each is also an npm script of its own, for daily work.
import { spawn } from 'node:child_process';

/** The stages run in turn; the scripts of one stage run side by side. */
const STAGES = [
  ['codegen', 'chromium'],
  ['check:types', 'check:lint', 'check:format', 'check:imports', 'check:dead-code'],
  ['build:web', 'check:phones', 'check:native-projects'],
  ['test:unit'],
  ['test:real-adapters'],
  // A busy machine can stall a page past a time-out. What passes only on a retry is listed as flaky.
  ['test:journeys -- --retries=2'],
];

function run(script: string) {
  const startedAt = Date.now();
  const child = spawn(`npm run --silent ${script}`, { shell: true });
  const output: Buffer[] = [];
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (part) => output.push(part));

  return new Promise<boolean>((resolve) => {
    child.on('close', (status) => {
      const seconds = Math.round((Date.now() - startedAt) / 1000);
      console.log(`\n== ${script}: ${status === 0 ? 'ok' : 'FAILED'} (${seconds} s)`);
      process.stdout.write(Buffer.concat(output));
      resolve(status === 0);
    });
  });
}

const failed: string[] = [];
for (const stage of STAGES) {
  console.log(`\nRunning ${stage.join(', ')}`);
  const passed = await Promise.all(stage.map(run));
  failed.push(...stage.filter((_, index) => !passed[index]));
}

console.log(failed.length > 0 ? `\nFailed: ${failed.join(', ')}` : '\nEvery check passed.');
process.exitCode = failed.length > 0 ? 1 : 0;
