import { Circle, Path } from 'react-native-svg';
import { Drawing, type PictureProps } from './Drawing';

const DARK = '#1C1C22';
const GREEN = '#85BF6D';
const LETTER = 'M56 31a15.5 15.5 0 1 0 0 22';

/** The product's seal: a white C on a disc that is half green, half dark. */
export function CorbelBadgeIllustration(props: PictureProps) {
  return (
    <Drawing canvas={[90, 91]} {...props}>
      {[43, 41, 39].map((r) => (
        <Circle key={r} cx={45} cy={46} r={r} fill={DARK} opacity={0.04} />
      ))}
      <Circle cx={45} cy={42} r={37} fill={GREEN} />
      <Path d="M71.16 15.84a37 37 0 0 1-52.32 52.32Z" fill={DARK} />
      <Path d={LETTER} stroke={DARK} strokeWidth={14} />
      <Path d={LETTER} stroke="white" strokeWidth={9} />
    </Drawing>
  );
}
