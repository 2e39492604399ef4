import type { ReactNode } from 'react';
import { G, Line, Text } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { BarLayout } from './barLayout';

/** Keeps a label that is centred on the first or the last bar inside the canvas. */
const HALF_LABEL_WIDTH = 16;

/** The grid, the labels and the baseline, around the bars given as children. */
export function Axes({ layout, children }: { layout: BarLayout; children: ReactNode }) {
  const { colors, fonts } = useTheme();
  const { width, baseline, yTicks, xLabels } = layout;
  const labelStyle = { fontFamily: fonts.body, fontSize: 10, fill: colors.bodyText };
  const keepInside = (x: number) =>
    Math.min(Math.max(x, HALF_LABEL_WIDTH), width - HALF_LABEL_WIDTH);

  return (
    <>
      {yTicks.map(({ y, label }, index) => (
        <G key={y}>
          {index > 0 && <Line x1={0} x2={width} y1={y} y2={y} stroke={colors.cardBackground} />}
          <Text transform={`translate(0 ${y - 5})`} {...labelStyle}>
            {label}
          </Text>
        </G>
      ))}
      {children}
      {xLabels.map(({ x, label }, index) => (
        <Text
          key={index}
          transform={`translate(${keepInside(x)} ${baseline.y + 12})`}
          textAnchor="middle"
          {...labelStyle}
        >
          {label}
        </Text>
      ))}
      <Line
        x1={baseline.start}
        x2={baseline.end}
        y1={baseline.y}
        y2={baseline.y}
        stroke={colors.bodyTextSemiLight}
      />
    </>
  );
}
