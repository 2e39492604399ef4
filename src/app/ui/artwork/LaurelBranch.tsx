import { G, Path } from 'react-native-svg';

const STEM = '#CFC8B1';
const BLADE = '#F8F2E0';
const LEAF = 'M0 0c-6-6-6-14 0-21 6 7 6 15 0 21Z';

/** Degrees along the stem's arc, clockwise from three o'clock. */
const LEAF_PAIRS = [106, 126, 146, 166, 186, 206];
const TIP = 216;

const along = (degrees: number, turn: number) =>
  `rotate(${degrees} 66 44) translate(110 44) rotate(${180 + turn})`;

/** The left half of a wreath, 73 by 92 units. */
export function LaurelBranch({ transform }: { transform?: string }) {
  const leaves = [...LEAF_PAIRS.flatMap((at) => [along(at, -42), along(at, 42)]), along(TIP, 0)];

  return (
    <G transform={transform} stroke={STEM} strokeWidth={1.5}>
      <G transform="translate(3 2) scale(.92)">
        <Path d="M70 88a44 44 0 0 1-39.6-69.9" />
        {leaves.map((place) => (
          <Path key={place} d={LEAF} fill={BLADE} transform={place} />
        ))}
      </G>
    </G>
  );
}
