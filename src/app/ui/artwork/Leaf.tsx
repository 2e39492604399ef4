import { Path } from 'react-native-svg';

/** The brand's alder leaf, 100 units square, pointing to the upper right. */
export function Leaf({ color, transform }: { color: string; transform: string }) {
  return (
    <Path
      d="M0 91V62C0 26 26 0 62 0h38v38c0 36-26 62-62 62H9l57-66Z"
      fill={color}
      stroke="none"
      transform={transform}
    />
  );
}
