import type { ReactNode } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useMoveOn } from '@/app/frame/flows/useMoveOn';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Navigation } from '@/app/vocabulary';
import { GradeChart } from './GradeChart';
import type { StrategyItem } from './strategyItems';
import { StrategyMetrics } from './StrategyMetrics';

const SELECT_HIT_SLOP = { top: 50, bottom: 16, left: 36, right: 36 };
const ROOM_BESIDE_CHART = 78;

interface StrategyCardProps {
  item: StrategyItem;
  index: number;
  cardCount: number;
  cardWidth: number;
  loading: boolean;
  onPressHint: (hint: ReactNode) => void;
  /** Called on Select, before the review opens. */
  onUpdateInvestmentStrategy: () => void;
}

export function StrategyCard({
  item,
  index,
  cardCount,
  cardWidth,
  loading,
  onPressHint,
  onUpdateInvestmentStrategy,
}: StrategyCardProps) {
  const styles = useStyles();
  const { storedActiveInvestment, setStoredActiveInvestment } = useAccounts();
  const moveOn = useMoveOn();
  const { strategy, gradeData } = item;
  const isFirst = index === 0;
  const isLast = index === cardCount - 1;

  function select() {
    onUpdateInvestmentStrategy();
    setStoredActiveInvestment({ ...storedActiveInvestment, strategy, gradeData });
    moveOn(Navigation.ReviewAndPurchaseInvestments);
  }

  return (
    <Block
      pt2
      role="group"
      aria-label={item.riskText}
      style={[
        { width: cardWidth },
        isFirst || isLast ? styles.outer : styles.inner,
        isFirst && styles.first,
        isLast && styles.last,
      ]}
    >
      <CustomText unmask semilight large medium textCenter role="heading">
        {item.riskText}
      </CustomText>
      <AppButton
        px5
        py2
        title="Select"
        aria-label={`Select ${item.riskText}`}
        testID={`investSelectButton-${index}`}
        enabled={Boolean(item.loanCount)}
        loading={loading}
        showSpinner={false}
        hitSlop={SELECT_HIT_SLOP}
        onPress={select}
        style={styles.select}
        boneStyle={styles.select}
      />
      <StrategyMetrics metaData={item.metaData} loading={loading} onPressHint={onPressHint} />
      <GradeChart item={item} side={cardWidth - ROOM_BESIDE_CHART} loading={loading} />
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  outer: { backgroundColor: colors.gray0 },
  inner: { backgroundColor: colors.cardBackground },
  first: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  last: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  select: { minHeight: 35, borderRadius: 17 },
}));
