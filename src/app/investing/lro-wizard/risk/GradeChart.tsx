import { StyleSheet, View } from 'react-native';
import { PieChart } from '@/app/ui/charts/PieChart';
import { Block } from '@/app/ui/layout/Block';
import { gradeColor } from '@/app/ui/loan-grades/gradeColor';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import type { StrategyItem } from './strategyItems';

interface GradeChartProps {
  item: StrategyItem;
  side: number;
  loading: boolean;
}

/** A strategy's loans by grade: a ring around their number, and its legend. */
export function GradeChart({ item: { loanCount, gradeCount }, side, loading }: GradeChartProps) {
  const slices = gradeCount.flatMap(({ grade, count }) =>
    count ? { value: count, color: gradeColor(grade) } : [],
  );

  return (
    <Block alignCenter mt1>
      <Block>
        <PieChart size={{ width: side, height: side }} data={slices} loading={loading} />
        {!loading && (
          <Block alignCenter justifyCenter px3 style={StyleSheet.absoluteFill}>
            <CustomText bold xlarge maxFontSizeMultiplier={1.4}>
              {loanCount ?? '-'}
            </CustomText>
            <CustomText unmask small light textCenter maxFontSizeMultiplier={1.2}>
              {loanCount === 1
                ? strings.INVESTMENT.MATCHING_LOAN
                : strings.INVESTMENT.MATCHING_LOANS}
            </CustomText>
          </Block>
        )}
      </Block>
      <Block mt2 style={styles.legend}>
        {gradeCount.map(({ grade, count }) => (
          <Block key={grade} row alignCenter>
            <View style={[styles.swatch, { backgroundColor: gradeColor(grade) }]} />
            <CustomText ml1>{`${grade} = ${count ?? '-'}`}</CustomText>
          </Block>
        ))}
      </Block>
    </Block>
  );
}

const styles = StyleSheet.create({
  legend: { minHeight: 152 },
  swatch: { width: 16, height: 16 },
});
