const { dictionary } = require('@zxcvbn-ts/language-common');

/**
 * A code generator plugin: the common words of passwords, in a form that a phone can search without
 * preparing it. The words of one length are one sorted text. Each is followed by a hexadecimal digit:
 * the logarithm of its rank, to base 2.
 */
exports.plugin = () => {
  const { 'diceware-common': diceware, 'passwords-common': passwords } = dictionary;
  // Diceware words have no order, so an attacker finds one halfway through, on average.
  const ranks = new Map(diceware.map((word) => [word, diceware.length / 2]));
  passwords.forEach((word, index) => {
    ranks.set(word, Math.min(index + 1, ranks.get(word) ?? Infinity));
  });

  const lists = {};
  for (const [word, rank] of [...ranks].sort()) {
    const digit = Math.floor(Math.log2(rank)).toString(16);
    lists[word.length] = (lists[word.length] ?? '') + word + digit;
  }
  return `export const commonWords: Record<number, string> = ${JSON.stringify(lists)};`;
};
