import { PAD_ROWS, padEntry, padText, pressKey } from './padEntry';

const MAX_CENTS = 500_000;

/** "<" stands for the delete key. */
function type(keys: string, startCents: number) {
  let entry = padEntry(startCents);
  let refusals = 0;
  for (const character of keys) {
    const key = PAD_ROWS.flat().find((candidate) => candidate === character) ?? 'delete';
    const next = pressKey(entry, key, MAX_CENTS);
    if (next) entry = next;
    else refusals += 1;
  }
  return { cents: entry.cents, text: padText(entry), refusals };
}

test.each([
  [0, '001234', 123_400, '$1,234', 0],
  [0, '12.', 1200, '$12.', 0],
  [0, '12.0', 1200, '$12.0', 0],
  [0, '12.05', 1205, '$12.05', 0],
  [0, '12.50', 1250, '$12.50', 0],
  [0, '.07', 7, '$0.07', 0],
  [0, '1..5.5', 155, '$1.55', 0],
  [0, '1.239', 123, '$1.23', 1],
  [0, '12.05<', 1200, '$12.0', 0],
  [0, '12.05<<<7', 12_700, '$127', 0],
  [0, '12<<<', 0, '$0', 0],
  [0, '5000', 500_000, '$5,000', 0],
  [0, '5001', 50_000, '$500', 1],
  [0, '5000.01', 500_000, '$5,000.0', 1],
  [1050, '', 1050, '$10.5', 0],
  [1050, '5', 1055, '$10.55', 0],
  [1005, '<', 1000, '$10.0', 0],
  [90_000_000, '<', 9_000_000, '$90,000', 0],
])(
  'from %i cents, the keys "%s" give %i cents, shown as %s',
  (start, keys, cents, text, refusals) => {
    expect(type(keys, start)).toEqual({ cents, text, refusals });
  },
);
