import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';
import type { LineChartPoint } from '../LineChartPoint';
import { useLayoutWidth } from '../useLayoutWidth';
import { CursorArea } from './CursorArea';
import { Graph } from './Graph';
import { makeGraph } from './makeGraph';
import { RangeButtons } from './RangeButtons';
import { useMorphingCurve } from './useMorphingCurve';

interface LineChartProps {
  /** The series, each in date order. Only series of equal length flow into one another. */
  data: readonly (readonly LineChartPoint[])[];
  /** One range button's text for each series. */
  chartLabels?: readonly string[];
  initialChartIndex?: number;
  graphTension?: number;
  subheader?: ReactNode;
  /** The title of a button that follows the chart, for which it leaves more room. */
  buttonTitle?: string;
  /** Greys the chart and lays `noDataMessage` over it. */
  noData?: boolean;
  noDataMessage?: ReactNode;
  noDataOnPress?: () => void;
}

export function LineChartView({
  data,
  chartLabels,
  initialChartIndex = 3,
  graphTension = 0.6,
  subheader,
  buttonTitle,
  noData = false,
  noDataMessage = strings.LINE_CHART.NO_DATA,
  noDataOnPress,
}: LineChartProps) {
  const styles = useStyles();
  const [width, onLayout] = useLayoutWidth();
  const size = { width, height: width * 0.75 };
  const curves = data.map((series) => makeGraph(series, { ...size, tension: graphTension }));
  const { curve, shownIndex, transitionStart } = useMorphingCurve(curves, initialChartIndex);
  const labels =
    chartLabels?.length === data.length
      ? chartLabels
      : data.map((_, index) => `Chart ${index + 1}`);

  return (
    <Block fullWidth onLayout={onLayout}>
      <CursorArea series={data[shownIndex] ?? []} curve={curve} subheader={subheader} {...size}>
        <Graph curve={curve} isEmpty={noData} {...size} />
      </CursorArea>
      {data.length > 1 && (
        <RangeButtons
          labels={labels}
          selectedIndex={shownIndex}
          onSelect={transitionStart}
          mb1={Boolean(buttonTitle)}
        />
      )}
      {noData && (
        <View style={[styles.overlay, { bottom: size.height / 2, width: (width * 2) / 3 }]}>
          <Block p2 isTouchableOpacity onPress={noDataOnPress} style={styles.message}>
            <CustomText textCenter maxFontSizeMultiplier={1.4} style={styles.messageText}>
              {noDataMessage}
            </CustomText>
          </Block>
        </View>
      )}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  overlay: { position: 'absolute', alignSelf: 'center' },
  message: { borderRadius: sizes.base, backgroundColor: colors.questionModalBackground },
  messageText: { lineHeight: 20 },
}));
