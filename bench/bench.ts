// Measures the exported app against its targets. A miss is printed, and is not a failure.
//
//   npm run bench                     every row, from fresh exports
//   npm run bench -- start press      only these rows
//   npm run bench -- --reuse-web      keeps the browser builds in dist/bench
//   npm run bench -- --reuse-phones   keeps the phones' export in dist/phones
//   npm run bench -- --runs 1         takes each time only once
//   npm run bench -- --verbose        prints every press
import { availableParallelism, loadavg } from 'node:os';
import { parseArgs } from 'node:util';
import { exportAppAndFloor, exportForPhones, FOLDERS } from './builds.ts';
import { CPU_SLOWDOWN, openLab, type Lab } from './lab.ts';
import {
  bytecodeResult,
  COUNTED_ROWS,
  median,
  TIMED_ROWS,
  timedResult,
  type Result,
} from './rows.ts';
import { timeFloor } from './times.ts';

const ROW_NAMES = [...Object.keys(TIMED_ROWS), ...Object.keys(COUNTED_ROWS), 'bytecode'];

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    'reuse-web': { type: 'boolean' },
    'reuse-phones': { type: 'boolean' },
    runs: { type: 'string' },
    verbose: { type: 'boolean', default: false },
  },
});
const wanted = positionals.length > 0 ? positionals : ROW_NAMES;
if (!wanted.every((name) => ROW_NAMES.includes(name))) {
  throw new Error(`The rows are: ${ROW_NAMES.join(', ')}.`);
}
const wantedOf = <Row>(rows: Record<string, Row>) =>
  Object.entries(rows).flatMap(([name, row]) => (wanted.includes(name) ? [row] : []));

/** The floor and the rows take turns, so that a busy spell of the machine falls on all alike. */
async function measureTimes(lab: Lab) {
  const series = wantedOf(TIMED_ROWS).map((row) => ({
    row,
    runs: Number(options.runs ?? row.runs),
    times: [] as number[],
  }));
  if (series.length === 0) return [];

  const floorTimes: number[] = [];
  // A browser's first page also pays for starting the browser.
  await timeFloor(lab);
  for (let run = 1; series.some(({ runs }) => run <= runs); run += 1) {
    floorTimes.push(await timeFloor(lab));
    console.log(`Run ${run}\n  ${floorTimes.at(-1)?.toFixed(0)} ms: the floor`);
    for (const { row, times } of series.filter(({ runs }) => run <= runs)) {
      times.push(await row.time(lab, options.verbose));
      console.log(`  ${times.at(-1)?.toFixed(0)} ms: ${row.measure}`);
    }
  }

  const floorMs = median(floorTimes);
  const load = `${loadavg()[0]?.toFixed(1)} on ${availableParallelism()} cores`;
  console.log(`\nFloor: ${floorMs.toFixed(0)} ms. CPU slowdown: ${CPU_SLOWDOWN}. Load: ${load}.`);
  return series.map(({ row, times }) => timedResult(row, median(times), floorMs));
}

async function measureBytecode() {
  if (!wanted.includes('bytecode')) return [];
  if (!options['reuse-phones']) await exportForPhones();
  return [bytecodeResult()];
}

function print(results: Result[]) {
  const lines = results.map(({ measure, measured, target, met }) =>
    [measure.padEnd(56), measured.padEnd(38), target.padEnd(21), met ? 'met' : 'MISSED'].join(' '),
  );
  console.log(`\n${lines.join('\n')}`);
}

if (!options['reuse-web'] && wanted.some((name) => name !== 'bytecode')) {
  console.log('Exporting the app and the floor');
  await exportAppAndFloor();
}

const lab = await openLab(FOLDERS);
try {
  const timed = await measureTimes(lab);
  // Nothing from here on is timed, so it can all run side by side.
  const counted = await Promise.all([
    ...wantedOf(COUNTED_ROWS).map((count) => count(lab)),
    measureBytecode(),
  ]);
  print([...timed, ...counted.flat()]);
} finally {
  await lab.close();
}
