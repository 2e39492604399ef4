import { formatTickLabel } from './formatTickLabel';

/** About `count` evenly spaced labels for an axis of the given height, from the top down. */
export function getAxisValues(maximumCents: number, height: number, count: number) {
  const step = Math.floor(height / (count - 1));
  if (count < 2 || !(step >= 1)) return [];

  return Array.from({ length: Math.floor(height / step) + 1 }, (_, index) => {
    const yPosition = height - index * step;
    const dollars = Math.floor(((yPosition / height) * maximumCents) / 100);
    return { yPosition, yLabel: formatTickLabel(dollars) };
  });
}
