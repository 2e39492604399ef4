import { StyleSheet } from 'react-native';
import Svg, { G } from 'react-native-svg';
import { PictureBox, type PictureBoxProps } from './PictureBox';

/** Give a picture a width, a height or both; with neither it is as large as its canvas. */
export type PictureProps = Omit<PictureBoxProps, 'canvas' | 'children'>;

export interface TintedPictureProps extends PictureProps {
  color?: string;
}

interface DrawingProps extends PictureBoxProps {
  /** The colour of every outline, and of the `WASH` and `SOLID` fills. */
  ink?: string;
  lineWidth?: number;
}

const LINE_WIDTH = 4;

/** Spread on a shape for a pale fill inside its outline. */
export const WASH = { fill: 'currentColor', fillOpacity: 0.14 };

/** Spread on a shape for a full fill without an outline. */
export const SOLID = { fill: 'currentColor', stroke: 'none' };

/** Vector shapes, scaled to fit their box and centred in it. */
export function Drawing({ ink, lineWidth = LINE_WIDTH, children, ...props }: DrawingProps) {
  return (
    <PictureBox {...props}>
      <Svg
        width="100%"
        height="100%"
        viewBox={`0 0 ${props.canvas.join(' ')}`}
        color={ink}
        style={StyleSheet.absoluteFill}
      >
        <G
          fill="none"
          stroke={ink ?? 'none'}
          strokeWidth={lineWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        >
          {children}
        </G>
      </Svg>
    </PictureBox>
  );
}
