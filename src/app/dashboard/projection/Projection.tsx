import { useRef, useState } from 'react';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { Card } from '@/app/ui/cards/Card';
import { BarChart } from '@/app/ui/charts/BarChart';
import type { BarChartHandle } from '@/app/ui/charts/BarChartHandle';
import { SelectorBar } from '@/app/ui/charts/SelectorBar';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { BackButton } from '@/app/ui/header/BackButton';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useKeyboardHeight } from '@/app/ui/layout/useKeyboardHeight';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { createProjectionData } from '@/app/ui/projection/createProjectionData';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import {
  Navigation,
  RecurringTransferScheduleInterval as Interval,
  strings,
  TransferActivityType,
} from '@/app/vocabulary';
import { ChartLegend } from './ChartLegend';
import { ProjectionTitle } from './ProjectionTitle';
import { useProjectedAmount } from './useProjectedAmount';
import { useSetUpTransfer } from './useSetUpTransfer';

const copy = strings.PROJECTION_SCREEN;
const PROJECTION_RATE = 0.1;
const PROJECTION_HORIZONS = [1, 2, 5, 10, 20].map((years) => ({ label: `${years} yr`, years }));
const TRANSFER_TYPES = [
  { label: 'Weekly', value: Interval.Weekly },
  { label: 'Biweekly', value: Interval.Biweekly },
  { label: 'Monthly', value: Interval.Monthly },
  { label: 'One Time', value: TransferActivityType.OneTime },
];

type TransferType = (typeof TRANSFER_TYPES)[number]['value'];

export function Projection() {
  const { colors } = useTheme();
  const styles = useStyles();
  const summary = useRouteParams(Navigation.Projection).startPageAccountSummary;
  const isKeyboardUp = useKeyboardHeight().keyboardHeight > 0;
  const setUpTransfer = useSetUpTransfer();
  const amount = useProjectedAmount();
  const chart = useRef<BarChartHandle>(null);
  const [transferType, setTransferType] = useState<TransferType>(Interval.Monthly);
  const [horizon, setHorizon] = useState(PROJECTION_HORIZONS.length - 1);
  const [selectedPoint, setSelectedPoint] = useState<ChartDataPoint>();

  const interval = transferType === TransferActivityType.OneTime ? undefined : transferType;
  const data = createProjectionData({
    startingTotalAmountCents: summary?.moneyAtWorkAmountCents,
    startingContributionCents: summary?.netContributionAmountCents,
    years: PROJECTION_HORIZONS[horizon]?.years,
    rate: PROJECTION_RATE,
    ...(interval
      ? { recurringInterval: interval, recurringAmountCents: amount.chartAmountCents }
      : { oneTimeTransferAmountCents: amount.chartAmountCents }),
  });

  function chooseHorizon(index: number) {
    setHorizon(index);
    chart.current?.animate();
  }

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
      <Card mt1>
        {!isKeyboardUp && (
          <CustomText unmask large mb2>
            {copy.INPUT_LABEL}
          </CustomText>
        )}
        <Block row alignStart style={styles.inputs}>
          <Block style={styles.amount}>
            <CurrencyInput
              leftJustify
              showX={false}
              backgroundColor={colors.background}
              isError={Boolean(amount.error)}
              amountCents={amount.amountCents}
              onAmountCentsChange={amount.setAmountCents}
            />
          </Block>
          <Block style={styles.interval}>
            <Dropdown
              aria-label="Frequency"
              items={TRANSFER_TYPES}
              value={transferType}
              onSelectItem={({ value }) => setTransferType(value)}
              containerStyle={{ backgroundColor: colors.background }}
            />
          </Block>
        </Block>
        {amount.error ? <TextInputHint errorHint errorText={amount.error} /> : null}
        {!isKeyboardUp && <AppButton py1 title={copy.BUTTON} onPress={handleSubmitForm} />}
      </Card>
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  inputs: { gap: sizes.base },
  amount: { flex: 45 },
  interval: { flex: 55 },
}));
