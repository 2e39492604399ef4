import { Path } from 'react-native-svg';

/** A dollar sign 18 units high, centred on the origin, in the ink of its drawing. */
export function DollarSign({ transform, lineWidth }: { transform: string; lineWidth: number }) {
  return (
    <Path
      d="M4-6h-5.5a3 3 0 0 0 0 6h3a3 3 0 0 1 0 6H-4M0-9v3M0 6v3"
      transform={transform}
      strokeWidth={lineWidth}
    />
  );
}
