import { formatWithMask } from 'react-native-mask-input';
import { digitsOf } from './digitsOf';

/**
 * Lays the digits of a text into a mask such as "([000]) [000]-[0000]". Each character inside square
 * brackets stands for one digit; the others are fixed, and appear only once a digit follows them.
 */
export function applyMask(text: string, mask: string) {
  const positions = mask
    .split(/[[\]]/)
    .flatMap((run, index) => [...run].map((character) => (index % 2 === 1 ? /\d/ : character)));

  return formatWithMask({ text: digitsOf(text), mask: positions }).masked;
}
