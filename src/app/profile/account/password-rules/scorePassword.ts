import { MatcherBaseClass, ZxcvbnFactory, type MatchOptions } from '@zxcvbn-ts/core';
import adjacencyGraphs from '@zxcvbn-ts/language-common/src/adjacencyGraphs.json';
import { findCommonWords } from './findCommonWords';

// Scoring runs at each keystroke, and its cost climbs steeply with the length.
const LONGEST_SCORED = 64;

class CommonWordMatcher extends MatcherBaseClass {
  match({ password }: MatchOptions) {
    return findCommonWords(password);
  }
}

// The library's own dictionaries would hold a phone up for a second while it unpacks and sorts them.
const estimator = new ZxcvbnFactory(
  { graphs: adjacencyGraphs },
  // The matches are of the library's "dictionary" kind, which it scores itself.
  { commonWords: { Matching: CommonWordMatcher, scoring: () => 0, feedback: () => null } },
);

export function scorePassword(password: string) {
  return estimator.check(password.slice(0, LONGEST_SCORED)).score;
}
