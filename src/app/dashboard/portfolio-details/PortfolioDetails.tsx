import { useEffect, useRef, useState, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import type { PieSlice } from '@/app/ui/charts/pie-chart/sliceAngles';
import { PieChart } from '@/app/ui/charts/PieChart';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { ScreenLayout, type ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';
import { getAQ3PortfolioPerformanceData } from './getAQ3PortfolioPerformanceData';
import { PerformanceTable } from './PerformanceTable';
import { Swatch } from './Swatch';

const copy = strings.PORTFOLIO_DETAIL;
const RING_SIZE = { width: 150, height: 150 };

export function PortfolioDetails() {
  const { data, scrollToSection } = useRouteParams(Navigation.PortfolioDetails);
  const insets = useSafeAreaInsets();
  const layout = useRef<ScreenLayoutHandle>(null);
  const [stateSectionTop, setStateSectionTop] = useState(0);

  const details = getAQ3PortfolioPerformanceData(data);
  const stateSlices = details.portfolioDetailsByStatePieChartData;
  const scrollTarget =
    scrollToSection === 'portfolioDetailsByState' ? stateSectionTop - insets.top : 0;

  useEffect(() => {
    if (scrollTarget > 0) layout.current?.scrollTo({ y: scrollTarget });
  }, [scrollTarget]);

  return (
    <ScreenLayout
      ref={layout}
      testID="PortfolioDetails"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle="Portfolio Details"
    >
      <Breakdown title={copy.LOANS_BY_GRADE} slices={details.portfolioDetailsByGradePieChartData}>
        <PerformanceTable
          nameTitle={copy.GRADE}
          rateTitle={copy.RATE}
          rows={details.portfolioDetailsByGrade
            .filter(({ quantity }) => quantity > 0)
            .map((row) => ({ ...row, name: row.grade }))}
        />
      </Breakdown>
      <Breakdown
        title={copy.LOANS_BY_STATE}
        slices={stateSlices}
        onLayout={({ nativeEvent }) => setStateSectionTop(nativeEvent.layout.y)}
      >
        <Block row justifyAround mb2>
          {stateSlices.map(({ label, value, color }) => (
            <Block key={label} alignCenter>
              <Block row alignCenter>
                <Swatch color={color} />
                <CustomText bold>{label}</CustomText>
              </Block>
              <CustomText small light>{`${value.toFixed(1)}%`}</CustomText>
            </Block>
          ))}
        </Block>
        <PerformanceTable
          nameTitle={copy.STATE}
          rateTitle={copy.AVG_RATE}
          rows={details.portfolioDetailsByState.map((row) => ({ ...row, name: row.state }))}
        />
      </Breakdown>
    </ScreenLayout>
  );
}

interface BreakdownProps extends Pick<BlockProps, 'onLayout'> {
  title: string;
  slices: PieSlice[];
  children: ReactNode;
}

function Breakdown({ title, slices, onLayout, children }: BreakdownProps) {
  return (
    <Block py2 onLayout={onLayout}>
      <CustomText unmask xlarge role="heading">
        {title}
      </CustomText>
      <PieChart alignCenter my3 whiteOutline size={RING_SIZE} data={slices} />
      {children}
    </Block>
  );
}
