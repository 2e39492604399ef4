import { StyleSheet } from 'react-native';
import { BarChart } from '@/app/ui/charts/BarChart';
import { SelectorBar } from '@/app/ui/charts/SelectorBar';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { RANGES } from './ranges';
import { useDisbursementsOverTime, type DisbursementsScope } from './useDisbursementsOverTime';
import type { useRange } from './useRange';

const VALUE_TICKS = 4;
const copy = strings.EARNINGS;

interface RangeChartProps {
  scope: DisbursementsScope;
  range: ReturnType<typeof useRange>;
  /** Chooses what is said about a range without payments. */
  isDashboard?: boolean;
}

/** The bars of what was paid out in the chosen range, over the choice of ranges. */
export function RangeChart({ scope, range, isDashboard }: RangeChartProps) {
  const { colors } = useTheme();
  const { chartData, chartDataLoading } = useDisbursementsOverTime(scope);
  const series = chartData?.[range.key];
  const failed = !series && !chartDataLoading && scope.accountSecureIds.length > 0;
  const isPlaceholder = Boolean(series?.[0]?.secondValue);
  const wasNeverPaid = Boolean(chartData?.AllTime[0]?.secondValue);

  return (
    <>
      <Block>
        {/* A placeholder's bars are the back ones: pale and unscaled, lest they read as payments. */}
        <BarChart
          data={series ?? []}
          ticks={isPlaceholder ? 0 : VALUE_TICKS}
          loading={chartDataLoading}
          blankData={!series}
          barColors={{ primaryBarColor: colors.primary, secondaryBarColor: colors.lineChartArea }}
        />
        {failed && <ChartNote>Error fetching data</ChartNote>}
        {isPlaceholder && (
          <ChartNote>
            {isDashboard && wasNeverPaid
              ? copy.NO_REPAYMENTS_PLACEHOLDER_DASHBOARD
              : copy.NO_REPAYMENTS_PLACEHOLDER}
          </ChartNote>
        )}
      </Block>
      <SelectorBar data={RANGES} selectedRange={range.index} setSelectedRange={range.choose} />
    </>
  );
}

function ChartNote({ children }: { children: string }) {
  const { colors } = useTheme();

  return (
    <Block alignCenter justifyCenter px3 pb3 style={StyleSheet.absoluteFill}>
      <Block p2 corner={8} backgroundColor={colors.snackbarBackground}>
        <CustomText unmask inverseColors textCenter style={styles.note}>
          {children}
        </CustomText>
      </Block>
    </Block>
  );
}

const styles = StyleSheet.create({ note: { lineHeight: 20 } });
