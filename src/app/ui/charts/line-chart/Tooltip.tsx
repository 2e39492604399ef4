import { View } from 'react-native';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import type { LineChartPoint } from '../LineChartPoint';

const SMALLEST_WIDTH = 88;
const PADDING = 8;
const CHARACTER_WIDTH = 8;
const EDGE_ZONE = 160 / 3;

/** Which side of the cursor the tooltip takes. */
export type TooltipSide = 'left' | 'centre' | 'right';

export function tooltipSideAt(x: number, canvasWidth: number): TooltipSide {
  'worklet';
  if (x < EDGE_ZONE) return 'right';
  return x > canvasWidth - EDGE_ZONE ? 'left' : 'centre';
}

export function Tooltip({ point, side }: { point: LineChartPoint; side: TooltipSide }) {
  const styles = useStyles();
  const amount = currencyFormatter.format(point.value, true, !Number.isInteger(point.value));
  const width = Math.max(SMALLEST_WIDTH, amount.length * CHARACTER_WIDTH + 2 * PADDING);
  const left = { left: -width, centre: -width / 2, right: 0 }[side];

  return (
    <View style={[styles.box, { left, width }]}>
      <CustomText noContainer defaultLineHeight medium isAdaptive={false}>
        {amount}
      </CustomText>
      <CustomText noContainer small isAdaptive={false}>
        {formatCalendarDay(point.date, "MMM d, ''yy ")}
      </CustomText>
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  box: {
    position: 'absolute',
    top: 20,
    height: 43,
    justifyContent: 'center',
    paddingLeft: PADDING,
    borderRadius: 5,
    backgroundColor: colors.cardBackground,
    boxShadow: `0 1px 4px ${colors.separator}`,
  },
}));
