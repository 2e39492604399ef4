/*
 * Projects how an account might grow from a regular or one-time transfer, and starts that transfer
 * on request. The state lives here: the typed amount in its hook, and the transfer type, horizon
 * and selected bar beside it. On each render these produce the chart data; the chart reports the
 * selected bar back, and the legend shows its figures. The chart uses an amount that trails the
 * typing, while submitting uses the amount as typed.
 */
import { useRef, useState } from 'react';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BarChart } from '@/app/ui/charts/BarChart';
import type { BarChartHandle } from '@/app/ui/charts/BarChartHandle';
import { SelectorBar } from '@/app/ui/charts/SelectorBar';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { createProjectionData } from '@/app/ui/projection/createProjectionData';
import { CustomText } from '@/app/ui/text/CustomText';
import {
  Navigation,
  RecurringTransferScheduleInterval as Interval,
  strings,
  TransferActivityType,
} from '@/app/vocabulary';
import { ChartLegend } from './ChartLegend';
import { ProjectionForm, type TransferType } from './ProjectionForm';
import { ProjectionTitle } from './ProjectionTitle';
import { useProjectedAmount } from './useProjectedAmount';
import { useSetUpTransfer } from './useSetUpTransfer';

const copy = strings.PROJECTION_SCREEN;
const PROJECTION_RATE = 0.1;
/**
 * The selector bar works with positions in this list, so the chosen horizon is stored as an index
 * and not as a number of years.
 */
const PROJECTION_HORIZONS = [1, 2, 5, 10, 20].map((years) => ({ label: `${years} yr`, years }));

export function Projection() {
  // Null when the caller had no summary to pass on; both starting figures are then undefined.
  const summary = useRouteParams(Navigation.Projection).startPageAccountSummary;
  const setUpTransfer = useSetUpTransfer();
  const amount = useProjectedAmount();
  const chart = useRef<BarChartHandle>(null);
  const [transferType, setTransferType] = useState<TransferType>(Interval.Monthly);
  // Opens on the last entry, index 4, which is 20 years.
  const [horizon, setHorizon] = useState(PROJECTION_HORIZONS.length - 1);
  // Empty until the chart reports a selection, and the legend shows no amounts until then.
  const [selectedPoint, setSelectedPoint] = useState<ChartDataPoint>();

  // One-time is the sole choice that is not an interval. Its `undefined` selects the one-time
  // branch both in the chart data below and when the transfer is set up.
  const interval = transferType === TransferActivityType.OneTime ? undefined : transferType;
  // Just one kind of amount is passed, so a sum is counted either as repeating or as a single
  // deposit. With 25,000 cents and One Time, no recurring fields are present at all.
  const data = createProjectionData({
    startingTotalAmountCents: summary?.moneyAtWorkAmountCents,
    startingContributionCents: summary?.netContributionAmountCents,
    years: PROJECTION_HORIZONS[horizon]?.years,
    rate: PROJECTION_RATE,
    ...(interval
      ? { recurringInterval: interval, recurringAmountCents: amount.chartAmountCents }
      : { oneTimeTransferAmountCents: amount.chartAmountCents }),
  });

  // The animation is asked for by hand through the ref, which is null while the chart is not
  // mounted.
  function chooseHorizon(index: number) {
    setHorizon(index);
    chart.current?.animate();
  }

  // Both buttons come through here, so no transfer is set up without the check. A refused amount
  // sets the error that the form displays, and nothing is stored or opened.
  function handleSubmitForm() {
    if (amount.validate()) void setUpTransfer(amount.amountCents, interval);
  }

  return (
    <ScreenLayout
      testID="Projection"
      headerLeftComponent={<BackButton />}
      headerCenterComponent={<ProjectionTitle />}
      subHeaderComponent={<ChartLegend data={data} selectedDataPoint={selectedPoint} />}
      toolbarButton={<ToolbarButton title={copy.TOOLBAR_BUTTON} onPress={handleSubmitForm} />}
      pinnedBottomComponent={
        <CustomText unmask small italic textCenter pt1>
          {copy.FOOTNOTE}
        </CustomText>
      }
    >
      <BarChart
        ref={chart}
        projectionGraph
        showSelector
        ticks={0}
        data={data}
        loading={amount.isChartBehind}
        onSelectedDataPointChanged={setSelectedPoint}
      />
      <SelectorBar
        data={PROJECTION_HORIZONS}
        selectedRange={horizon}
        setSelectedRange={chooseHorizon}
      />
      <ProjectionForm
        amount={amount}
        transferType={transferType}
        onTransferTypeChange={setTransferType}
        onSubmit={handleSubmitForm}
      />
    </ScreenLayout>
  );
}
