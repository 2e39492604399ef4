import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DollarText } from '@/app/ui/format/DollarText';
import { formatPercentage } from '@/app/ui/format/formatPercentage';
import { Block } from '@/app/ui/layout/Block';
import type { LROMetaData } from '@/app/ui/loan-grades/createLROMetaData';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';
import { termText } from './termText';

const copy = strings.INVESTMENT;

interface StrategyMetricsProps {
  /** Absent while the strategies are not known. */
  metaData: LROMetaData | undefined;
  loading: boolean;
  onPressHint: (hint: ReactNode) => void;
}

export function StrategyMetrics({ metaData, loading, onPressHint }: StrategyMetricsProps) {
  const { colors, sizes } = useTheme();
  const term = metaData ? termText(metaData.termRange) : '-';
  const expectedReturnHint = formatString(
    copy.EXPECTED_RETURN_DESCRIPTION,
    <CustomText noContainer bold>
      {copy.EXPECTED_RETURN}
    </CustomText>,
  );
  const blendedRateHint = formatString(
    copy.BLENDED_RATE_DESCRIPTION,
    <CustomText noContainer bold>
      {copy.BLENDED_RATE}
    </CustomText>,
    <CustomText noContainer bold color={colors.hyperlink}>
      LROs
    </CustomText>,
  );

  return (
    <Block alignCenter>
      <Block fullWidth backgroundColor={colors.backgroundAltInverse}>
        <Metric label={copy.EXPECTED_RETURN} onPressHint={() => onPressHint(expectedReturnHint)}>
          {metaData || loading ? (
            <DollarText
              fontSize={sizes.bodyTextLarge}
              loading={loading}
              amountCents={metaData?.expectedReturn}
            />
          ) : (
            <CustomText bold large>
              -
            </CustomText>
          )}
        </Metric>
      </Block>
      <Metric label={copy.BLENDED_RATE} onPressHint={() => onPressHint(blendedRateHint)}>
        <CustomText bold large loading={loading}>
          {formatPercentage(metaData?.blendedRate)}
        </CustomText>
      </Metric>
      <Block style={styles.rule}>
        <Block divider />
      </Block>
      <Metric label={copy.TERM}>
        <CustomText bold large>
          {loading ? '' : term}
        </CustomText>
      </Metric>
    </Block>
  );
}

interface MetricProps {
  label: string;
  /** With it, a question mark follows the label. */
  onPressHint?: () => void;
  children: ReactNode;
}

function Metric({ label, onPressHint, children }: MetricProps) {
  return (
    <Block alignCenter py1>
      {children}
      <CustomText unmask small light onPressTooltip={onPressHint}>
        {label}
      </CustomText>
    </Block>
  );
}

const styles = StyleSheet.create({ rule: { width: '85%' } });
