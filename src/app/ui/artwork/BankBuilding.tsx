import { Circle, G, Path } from 'react-native-svg';
import { SOLID, WASH } from './Drawing';

/** A pediment on four columns, 80 by 76 units, in the ink of its drawing. */
export function BankBuilding({ transform }: { transform?: string }) {
  return (
    <G transform={transform}>
      <Path d="M4 27v-6L40 2l36 19v6ZM6 64h68l4 10H2Z" {...WASH} />
      <Path d="M14 36v20m17.3-20v20m17.4-20v20M66 36v20" />
      <Circle cx={40} cy={16.5} r={3.5} {...SOLID} />
    </G>
  );
}
