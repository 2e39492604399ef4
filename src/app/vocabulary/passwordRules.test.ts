import { SPECIAL_CHARACTER_REGEX } from './passwordRules';

it('counts ASCII punctuation as a symbol, and no space, letter or digit', () => {
  const latin1 = Array.from({ length: 256 }, (_, code) => String.fromCharCode(code));

  expect(latin1.filter((character) => SPECIAL_CHARACTER_REGEX.test(character)).join('')).toBe(
    '!"#$%&\'()*+,-./:;<=>?@[\\]^_`{|}~',
  );
});
