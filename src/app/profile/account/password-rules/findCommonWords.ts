import type { Match } from '@zxcvbn-ts/core';
import { commonWords } from './generated/commonWords';

/** The letters that a sign can stand for, as in "p4$$w0rd". */
const DISGUISES: Record<string, string> = {
  '@': 'a',
  '4': 'a',
  '8': 'b',
  '(': 'c',
  '3': 'e',
  '6': 'g',
  '9': 'g',
  '!': 'i',
  '1': 'il',
  '|': 'il',
  '0': 'o',
  $: 's',
  '5': 's',
  '7': 'tl',
  '+': 't',
  '%': 'x',
  '2': 'z',
};
const MOST_READINGS = 4;

/** In how many forms an attacker tries a word, from the plain one to those in disguise. */
const FORMS_TRIED = 4;

/** About how many words an attacker tries before this one, or 0 if the list does not hold it. */
function rankOf(word: string, list: string) {
  const entryLength = word.length + 1;
  let low = 0;
  let high = list.length / entryLength;
  while (low < high) {
    const middle = (low + high) >> 1;
    const entry = middle * entryLength;
    if (list.slice(entry, entry + word.length) < word) low = middle + 1;
    else high = middle;
  }
  const entry = low * entryLength;
  return list.startsWith(word, entry) ? 2 ** parseInt(list.charAt(entry + word.length), 16) : 0;
}

function findIn(text: string) {
  const found: { start: number; length: number; rank: number }[] = [];
  for (const [key, list] of Object.entries(commonWords)) {
    const length = Number(key);
    for (let start = 0; start + length <= text.length; start += 1) {
      const rank = rankOf(text.slice(start, start + length), list);
      if (rank > 0) found.push({ start, length, rank });
    }
  }
  return found;
}

/** The password without its disguises. Each sign with two meanings doubles the readings, up to a limit. */
function readings(password: string) {
  return password.split('').reduce(
    (texts, sign) => {
      const letters = DISGUISES[sign] ?? sign;
      const tried = texts.length < MOST_READINGS ? letters : letters.charAt(0);
      return tried.split('').flatMap((letter) => texts.map((text) => text + letter));
    },
    [''],
  );
}

/** The common words in a password, also in disguise or backwards. */
export function findCommonWords(password: string): Match[] {
  const plain = password.replace(/[A-Z]/g, (letter) => letter.toLowerCase());
  const reversed = plain.split('').reverse().join('');

  return [
    ...findIn(plain),
    ...readings(plain)
      .flatMap(findIn)
      .map((word) => ({ ...word, rank: word.rank * FORMS_TRIED })),
    ...findIn(reversed).map(({ start, length, rank }) => ({
      start: password.length - start - length,
      length,
      rank: rank * FORMS_TRIED,
    })),
  ].map(({ start, length, rank }) => ({
    pattern: 'dictionary',
    dictionaryName: 'passwords',
    i: start,
    j: start + length - 1,
    token: password.slice(start, start + length),
    rank,
  }));
}
