import { bytecodeBytes } from './builds.ts';
import { countIdleCommits, countMountedRows, weighHeap } from './counts.ts';
import type { Lab } from './lab.ts';
import { timeColdStart, timeKeys, timePresses, timeRestart, type Press } from './times.ts';

export interface Result {
  measure: string;
  measured: string;
  target: string;
  met: boolean;
}

/** The value that this share of the values does not exceed. */
function percentile(values: number[], share: number) {
  return values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? NaN;
}

export const median = (values: number[]) => percentile(values, 0.5);

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;

const ninetieth = (time: (lab: Lab) => Promise<Press[]>) => async (lab: Lab, verbose: boolean) => {
  const presses = await time(lab);
  if (verbose) for (const { to, ms } of presses) console.log(`    ${ms.toFixed(0)} ms to ${to}`);
  return percentile(
    presses.map(({ ms }) => ms),
    0.9,
  );
};

export interface TimedRow {
  measure: string;
  /** The target, as a multiple of the floor's start. */
  floors: number;
  runs: number;
  time: (lab: Lab, verbose: boolean) => Promise<number>;
}

export const TIMED_ROWS: Record<string, TimedRow> = {
  start: { measure: 'cold start to a usable Landing', floors: 2.3, runs: 7, time: timeColdStart },
  restart: {
    measure: "restart, signed in, to the dashboard's figures",
    floors: 4,
    runs: 7,
    time: timeRestart,
  },
  press: {
    measure: 'press to the next screen drawn, 90th percentile',
    floors: 0.4,
    runs: 3,
    time: ninetieth(timePresses),
  },
  key: {
    measure: 'number-pad key to new amount, 90th percentile',
    floors: 0.12,
    runs: 3,
    time: ninetieth(timeKeys),
  },
};

export function timedResult({ measure, floors }: TimedRow, ms: number, floorMs: number): Result {
  return {
    measure,
    measured: `${ms.toFixed(0)} ms, ${(ms / floorMs).toFixed(2)} × the floor`,
    target: `at most ${floors} ×`,
    met: ms <= floors * floorMs,
  };
}

/** The rows that do not depend on how busy the machine is. */
export const COUNTED_ROWS: Record<string, (lab: Lab) => Promise<Result>> = {
  async idle(lab) {
    const commits = await countIdleCommits(lab);
    return {
      measure: 'React commits in 10 idle seconds on the home dashboard',
      measured: String(commits),
      target: '0',
      met: commits === 0,
    };
  },

  async list(lab) {
    const [early = NaN, late = NaN] = await countMountedRows(lab, [200, 5000]);
    return {
      measure: 'rows mounted after scrolling through 5,000 transactions',
      measured: `${late}, ${(late / early).toFixed(2)} × the ${early} after 200`,
      target: 'at most 2 ×',
      met: late <= 2 * early,
    };
  },

  async heap(lab) {
    const [early = NaN, late = NaN] = await weighHeap(lab, [3, 30]);
    return {
      measure: 'heap after 30 rounds of the main road',
      measured: `${megabytes(late)}, ${(late / early).toFixed(2)} × the ${megabytes(early)} after 3`,
      target: 'at most 1.2 ×, 19 MB',
      met: late <= Math.min(1.2 * early, 19e6),
    };
  },
};

export function bytecodeResult(): Result {
  const [android, ios] = [bytecodeBytes('android'), bytecodeBytes('ios')];
  return {
    measure: 'bytecode for each phone',
    measured: `Android ${megabytes(android)}, iOS ${megabytes(ios)}`,
    target: 'at most 9 MB',
    met: Math.max(android, ios) <= 9e6,
  };
}
