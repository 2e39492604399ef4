import { G, Path } from 'react-native-svg';
import { Leaf } from './Leaf';

interface LogoMarkProps {
  letter: string;
  accent: string;
  transform?: string;
}

/** An A that shelters the leaf like a roof, 100 units square. */
export function LogoMark({ letter, accent, transform }: LogoMarkProps) {
  return (
    <G transform={transform}>
      <Path d="M17 80 50 17l33 63" stroke={letter} strokeWidth={11} />
      <Leaf color={accent} transform="translate(50 50) rotate(-45) scale(.27) translate(-100 0)" />
    </G>
  );
}
