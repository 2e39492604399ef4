/*
 * Shows the figures for the chart bar that is currently selected: the projected total with how far
 * ahead it lies, then earnings and contributions beside their colour dots. The figures are worked
 * out by the helpers in `legendFigures`, and this code just places them. With no bar selected the
 * amounts are blank, but the labels and the space for the title remain, so the layout holds still.
 */
import { Block } from '@/app/ui/layout/Block';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { horizonText, legendAmounts } from './legendFigures';

/** Wraps as one word, so that "months" is never left alone on the second line. */
const unbroken = (text: string) => text.replaceAll(' ', '\u00A0');

interface ChartLegendProps {
  /**
   * The whole chart is needed, not just the point, because its first and last dates decide whether
   * the distance is told in months or years.
   */
  data: readonly ChartDataPoint[];
  selectedDataPoint: ChartDataPoint | undefined;
}

export function ChartLegend({ data, selectedDataPoint: point }: ChartLegendProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  // Undefined until a point is selected, which leaves the title empty and both keys without an
  // amount.
  const amounts = point && legendAmounts(point);
  // An empty string means there is no distance worth telling, and the title is then the total
  // alone. Otherwise it reads, for example, "$1,123.45 in 20 years", where the last three words
  // hold together when the line breaks.
  const horizon = point && horizonText(data, point);

  return (
    <Block container pb1>
      <Block justifyCenter style={styles.title}>
        {amounts && (
          <CustomText xlarge textCenter>
            <CustomText noContainer xlarge semilight>
              {strings.PROJECTION_SCREEN.TOTAL_VALUE_TITLE}
            </CustomText>
            {horizon ? `${amounts.total} ${unbroken(`in ${horizon}`)}` : amounts.total}
          </CustomText>
        )}
      </Block>
      <Block row justifyEvenly mt1>
        <Key
          color={colors.lineChartArea}
          label={strings.PROJECTION_CARD.EARNINGS}
          amount={amounts?.earnings}
        />
        <Key
          color={colors.primary}
          label={strings.PROJECTION_CARD.CONTRIBUTION}
          amount={amounts?.contribution}
        />
      </Block>
    </Block>
  );
}

/**
 * One entry of the legend. The label stays when the amount is undefined, so the colours can be
 * read before any bar is selected.
 */
function Key({ color, label, amount }: { color: string; label: string; amount?: string }) {
  const styles = useStyles();

  return (
    <Block flex alignCenter>
      <Block row alignCenter>
        <Block mr1 backgroundColor={color} style={styles.dot} />
        <CustomText unmask>{label}</CustomText>
      </Block>
      <CustomText small italic>
        {amount}
      </CustomText>
    </Block>
  );
}

const useStyles = makeStyles(() => ({
  // Room for two lines, or the chart would jump under the finger as the total grows and wraps.
  title: { minHeight: 56 },
  dot: { width: 10, height: 10, borderRadius: 5 },
}));
