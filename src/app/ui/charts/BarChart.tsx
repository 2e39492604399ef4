import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { ChartPlaceholder } from './ChartPlaceholder';

export const BarChart = lazyComponent(
  () => import('./bar-chart/BarChartView').then((m) => m.BarChartView),
  <ChartPlaceholder />,
);
