import type { StyleProp, ViewStyle } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useIsAwaitingAccounts } from '@/app/frame/refresh/useIsAwaitingAccounts';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { Section } from '@/app/ui/cards/Section';
import { AnimatedLineChart } from '@/app/ui/charts/AnimatedLineChart';
import { Block } from '@/app/ui/layout/Block';
import { useNow } from '@/app/ui/timing/useNow';
import type { SecuritySubtypeName } from '@/app/vocabulary';
import { CountLine } from './CountLine';
import { lookBackDays } from './lookBack';
import { useGetMoneyAtWork } from './useGetMoneyAtWork';
import { useNoDataOverlay } from './useNoDataOverlay';

const RANGE_LABELS = ['1M', '6M', '1Y', 'All'];
const GRAPH_TENSION = 0.97;
const DEFAULT_HEIGHT = 300;
/** What the chart draws around its graph, so that the page does not jump as the chart loads. */
const RANGE_BUTTONS_HEIGHT = 64;
const COUNT_LINE_HEIGHT = 28;

interface MoneyOverTimeChartProps {
  /** The graph's size, which the placeholder holds until the data is in. */
  size?: { width?: number; height?: number };
  /** The placeholder's title. */
  chartLabel?: string;
  /** The selected account when absent or empty. */
  accountSecureIds?: string[];
  noSubheader?: boolean;
  /** Counts the selected account's LROs, not the automatic account's investments. */
  useLRO?: boolean;
  /** All of them when absent. */
  securitySubtypes?: SecuritySubtypeName[];
  includeCashBalance?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function MoneyOverTimeChart({
  size,
  chartLabel,
  accountSecureIds,
  noSubheader = false,
  useLRO: countsLros = false,
  securitySubtypes,
  includeCashBalance,
  style,
}: MoneyOverTimeChartProps) {
  const { accountSecureId, createdAt } = useAccounts();
  const now = useNow();
  const isAwaitingAccounts = useIsAwaitingAccounts();
  const chartedIds = accountSecureIds?.length ? accountSecureIds : [accountSecureId ?? ''];

  const { formattedChartData, noTransactions, loading, refetchMoneyAtWorkData } = useGetMoneyAtWork(
    {
      // The look-back is known only once the user has loaded.
      accountSecureIds: accountSecureId ? chartedIds.filter(Boolean) : [],
      securitySubtypes,
      allTimeLookbackDays: lookBackDays(createdAt, now),
      includeCashBalance,
      input: { securitySubtypes },
    },
  );
  const noDataOverlay = useNoDataOverlay(noTransactions);

  const height =
    (size?.height ?? DEFAULT_HEIGHT) + RANGE_BUTTONS_HEIGHT + (noSubheader ? 0 : COUNT_LINE_HEIGHT);

  if (!formattedChartData) {
    return (
      <Section divider={false} label={chartLabel} style={[{ width: size?.width, height }, style]}>
        <Block flex justifyCenter>
          {(isAwaitingAccounts || loading) && <Spinner />}
          {!loading && accountSecureId && (
            <TextButton unmask bold underline onPress={refetchMoneyAtWorkData}>
              Refresh
            </TextButton>
          )}
        </Block>
      </Section>
    );
  }

  return (
    <Block testID="moneyOverTimeChart" style={[{ minHeight: height }, style]}>
      <AnimatedLineChart
        data={formattedChartData}
        graphTension={GRAPH_TENSION}
        chartLabels={RANGE_LABELS}
        subheader={!noSubheader && <CountLine countsLros={countsLros} />}
        {...noDataOverlay}
      />
    </Block>
  );
}
