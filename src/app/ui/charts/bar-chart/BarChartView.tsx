import { useEffect, useImperativeHandle, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Easing, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Block } from '@/app/ui/layout/Block';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { createProjectionData } from '@/app/ui/projection/createProjectionData';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { BarChartHandle } from '../BarChartHandle';
import { useLayoutWidth } from '../useLayoutWidth';
import { Axes } from './Axes';
import { barLayout } from './barLayout';
import { Bars } from './Bars';
import { Slider } from './Slider';

const GROWTH_MS = 1500;

const sampleData = () => createProjectionData({ startingTotalAmountCents: 150_000, years: 25 });

interface BarChartProps {
  /** Without it, a sample series is drawn. */
  data?: readonly ChartDataPoint[] | null;
  /** About how many values the y axis shows; 0 hides it. */
  ticks?: number;
  xLabelsCount?: number;
  /** Takes the y axis from the first and the last point. */
  projectionGraph?: boolean;
  /** The most room to take, side insets included. The window's width by default. */
  width?: number;
  /** Draws only faint back bars. */
  blankData?: boolean;
  loading?: boolean;
  showSelector?: boolean;
  onSelectedDataPointChanged?: (point: ChartDataPoint | undefined) => void;
  barColors?: { primaryBarColor?: string; secondaryBarColor?: string };
  ref?: Ref<BarChartHandle>;
}

export function BarChartView({
  data: givenData,
  ticks = 4,
  xLabelsCount = 5,
  projectionGraph = false,
  width: givenWidth,
  blankData,
  loading,
  showSelector,
  onSelectedDataPointChanged,
  barColors,
  ref,
}: BarChartProps) {
  const { colors, sizes } = useTheme();
  const window = useWindowDimensions();
  const [room, onLayout] = useLayoutWidth();
  const growth = useSharedValue(0);

  useImperativeHandle(ref, () => ({ animate: () => grow(growth) }));
  useEffect(() => {
    if (!loading) grow(growth);
  }, [loading, growth]);

  const data = givenData ?? sampleData();
  const width = Math.min(room, (givenWidth ?? window.width) - 4 * sizes.base);
  const layout = barLayout(data, { width, ticks, xLabelsCount, projectionGraph });
  const frontColor = barColors?.primaryBarColor ?? colors.primary;
  const backColor = blankData
    ? colors.backgroundAltInverse
    : (barColors?.secondaryBarColor ?? colors.lineChartArea);

  return (
    <Block fullWidth alignCenter onLayout={onLayout}>
      <View>
        <Svg width={width} height={layout.height} style={loading && styles.dimmed}>
          <Axes layout={layout}>
            <Bars bars={layout.backBars} layout={layout} growth={growth} color={backColor} />
            {!blankData && (
              <Bars bars={layout.frontBars} layout={layout} growth={growth} color={frontColor} />
            )}
          </Axes>
        </Svg>
        {showSelector && data.length > 0 && (
          <Slider
            key={`${width} ${seriesKey(data)}`}
            data={data}
            layout={layout}
            onSelect={onSelectedDataPointChanged}
          />
        )}
        {loading && <Spinner style={StyleSheet.absoluteFill} />}
      </View>
    </Block>
  );
}

function grow(growth: SharedValue<number>) {
  growth.set(0);
  growth.set(withTiming(1, { duration: GROWTH_MS, easing: Easing.inOut(Easing.exp) }));
}

/** Equal for equal figures, so an owner that rebuilds its list keeps the user's selection. */
function seriesKey(data: readonly ChartDataPoint[]) {
  return data.map(({ label, value, secondValue }) => [label, value, secondValue]).join();
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.4 } });
