import { ZxcvbnFactory } from '@zxcvbn-ts/core';
import { adjacencyGraphs, dictionary } from '@zxcvbn-ts/language-common';

// Scoring runs at each keystroke, and its cost climbs steeply with the length.
const LONGEST_SCORED = 64;

const estimator = new ZxcvbnFactory({ dictionary, graphs: adjacencyGraphs });

export function scorePassword(password: string) {
  return estimator.check(password.slice(0, LONGEST_SCORED)).score;
}
