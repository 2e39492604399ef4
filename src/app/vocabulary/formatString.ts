import { createElement, Fragment, type ReactNode } from 'react';

type PlainValue = string | number | null | undefined;

// The capture group makes `split` keep each placeholder's digit, at the odd positions.
const PLACEHOLDER = /\{(\d)\}/;

/**
 * Fills `{0}`, `{1}`… with the values at those positions. A missing value leaves a gap, never its
 * placeholder.
 *
 * With an element among the values the result is a list of pieces, to be put inside a text element.
 */
export function formatString(text: string, ...values: PlainValue[]): string;
export function formatString(text: string, ...values: ReactNode[]): ReactNode;
export function formatString(text: string, ...values: ReactNode[]): ReactNode {
  const pieces = text
    .split(PLACEHOLDER)
    .map((piece, position) => (position % 2 === 0 ? piece : values[Number(piece)]))
    .filter(isVisible);

  if (!pieces.some(isElement)) return pieces.join('');

  return pieces.map((piece, key) =>
    isElement(piece) ? createElement(Fragment, { key }, piece) : piece,
  );
}

function isVisible(piece: ReactNode) {
  return piece === 0 || (Boolean(piece) && piece !== true);
}

function isElement(piece: ReactNode) {
  return typeof piece === 'object';
}
