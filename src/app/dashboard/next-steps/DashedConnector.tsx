/*
 * Draws a vertical dashed line, 32 units long, hidden from screen readers.
 */
import Svg, { Path } from 'react-native-svg';

export function DashedConnector({ color }: { color: string }) {
  return (
    <Svg aria-hidden width={2} height={33}>
      <Path d="M1 0.45V32.45" stroke={color} strokeDasharray="2 2" />
    </Svg>
  );
}
