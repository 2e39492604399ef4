import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { ChartPlaceholder } from './ChartPlaceholder';

export const AnimatedLineChart = lazyComponent(
  () => import('./line-chart/LineChartView').then((m) => m.LineChartView),
  <ChartPlaceholder />,
);
