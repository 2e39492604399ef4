import { useState, type ReactNode } from 'react';
import { View, type AccessibilityActionEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, type DerivedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { Block } from '@/app/ui/layout/Block';
import type { LineChartPoint } from '../LineChartPoint';
import { SCROLLING_DRAG, SIDEWAYS_DRAG } from '../panOffsets';
import { Cursor } from './Cursor';
import type { Curve } from './curve';
import { Tooltip, tooltipSideAt, type TooltipSide } from './Tooltip';

interface CursorAreaProps {
  series: readonly LineChartPoint[];
  curve: DerivedValue<Curve>;
  width: number;
  height: number;
  subheader: ReactNode;
  /** The graph. It comes from outside so that a drag does not draw it again. */
  children: ReactNode;
}

/** Shows the cursor for as long as a finger is on the graph or its subheader. */
export function CursorArea({ series, curve, width, height, subheader, children }: CursorAreaProps) {
  const x = useSharedValue(0);
  const [isTouched, setIsTouched] = useState(false);
  const [labelIndex, setLabelIndex] = useState(Infinity);
  const [side, setSide] = useState<TooltipSide>('right');
  // A series is padded with repeats of its last point, which take no room.
  const pointCount = new Set(series.map(({ date }) => date)).size;
  const spacing = width / pointCount;

  const follow = (touch: { x: number }) => {
    'worklet';
    if (touch.x <= 0 || touch.x >= width) return;
    x.set(touch.x);
    scheduleOnRN(setLabelIndex, Math.round(touch.x / spacing));
    scheduleOnRN(setSide, tooltipSideAt(touch.x, width));
  };

  const pan = usePanGesture({
    activeOffsetX: SIDEWAYS_DRAG,
    failOffsetY: SCROLLING_DRAG,
    testID: 'lineChartCursor',
    onBegin: (touch) => {
      'worklet';
      follow(touch);
      scheduleOnRN(setIsTouched, true);
    },
    onUpdate: follow,
    onFinalize: () => {
      'worklet';
      scheduleOnRN(setIsTouched, false);
    },
  });

  const lastIndex = pointCount - 1;
  const shownIndex = Math.min(labelIndex, lastIndex);
  const point = series[shownIndex];

  function step({ nativeEvent }: AccessibilityActionEvent) {
    const wanted = shownIndex + (nativeEvent.actionName === 'increment' ? 1 : -1);
    setLabelIndex(Math.max(Math.min(wanted, lastIndex), 0));
  }

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View collapsable={false}>
        {subheader && <Block fullWidth>{subheader}</Block>}
        <View
          accessible
          accessibilityRole="adjustable"
          aria-label="Value by date"
          aria-valuenow={shownIndex}
          aria-valuetext={
            point &&
            `${currencyFormatter.format(point.value, true, !Number.isInteger(point.value))}, ${formatCalendarDay(point.date, 'MMM d, yyyy')}`
          }
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={step}
        >
          {children}
          {isTouched && point && (
            <Cursor x={x} curve={curve} height={height}>
              <Tooltip point={point} side={side} />
            </Cursor>
          )}
        </View>
      </View>
    </GestureDetector>
  );
}
