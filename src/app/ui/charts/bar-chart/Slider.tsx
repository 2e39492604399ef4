import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { SCROLLING_DRAG, SIDEWAYS_DRAG } from '../panOffsets';
import type { BarLayout } from './barLayout';
import { HANDLE_WIDTH, SliderHandle } from './SliderHandle';
import { indexAt, keepOnTrack } from './sliderTrack';

const RESTING_INSET = 16;
const GAP_ABOVE_BAR = 4;
const HANDLE_DROP = 16;

interface SliderProps {
  data: readonly ChartDataPoint[];
  layout: BarLayout;
  onSelect?: (point: ChartDataPoint | undefined) => void;
}

/** Lies over the chart and picks one point, the last at first. Give it a new key to start over. */
export function Slider({ data, layout: { width, baseline, backBars }, onSelect }: SliderProps) {
  const styles = useStyles();
  const [selectedIndex, setSelectedIndex] = useState(data.length - 1);
  const sliderX = useSharedValue(width - RESTING_INSET);
  const spacing = width / data.length;
  const track = { start: baseline.start, end: width - spacing, spacing };

  const report = useEffectEvent((selected: number) => onSelect?.(data[selected]));
  useEffect(() => {
    report(selectedIndex);
  }, [selectedIndex]);

  const moveTo = (position: number) => {
    'worklet';
    sliderX.set(position);
    scheduleOnRN(setSelectedIndex, indexAt(track, position));
  };

  const pan = usePanGesture({
    activeOffsetX: SIDEWAYS_DRAG,
    failOffsetY: SCROLLING_DRAG,
    testID: 'barChartSlider',
    onBegin: (touch) => {
      'worklet';
      moveTo(touch.x);
    },
    onUpdate: (touch) => {
      'worklet';
      moveTo(keepOnTrack(track, touch.x));
    },
  });

  function step({ nativeEvent }: AccessibilityActionEvent) {
    const wanted = selectedIndex + (nativeEvent.actionName === 'increment' ? 1 : -1);
    const next = Math.min(Math.max(wanted, 0), data.length - 1);
    sliderX.set(backBars[next]?.x ?? 0);
    setSelectedIndex(next);
  }

  const position = useAnimatedStyle(() => ({ transform: [{ translateX: sliderX.get() }] }));
  const lineHeight = baseline.y - (backBars[selectedIndex]?.height ?? 0) - GAP_ABOVE_BAR;

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View
        accessible
        // On iOS the role "slider" is not adjustable.
        accessibilityRole="adjustable"
        aria-label="Date"
        aria-valuemin={0}
        aria-valuemax={data.length - 1}
        aria-valuenow={selectedIndex}
        aria-valuetext={data[selectedIndex]?.label}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={step}
        style={StyleSheet.absoluteFill}
      >
        <Animated.View style={[styles.slider, position]}>
          <View style={[styles.line, { height: lineHeight }]} />
          <View style={[styles.handle, { top: baseline.y + HANDLE_DROP }]}>
            <SliderHandle />
          </View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  slider: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  line: { width: 2, opacity: 0.5, backgroundColor: colors.bodyTextSemiLight },
  handle: { position: 'absolute', left: -HANDLE_WIDTH / 2 },
}));
