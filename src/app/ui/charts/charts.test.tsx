import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import type { ChartDataPoint } from '@/app/ui/projection/ChartDataPoint';
import { CustomText } from '@/app/ui/text/CustomText';
import { renderUi } from '@/testing/renderUi';
import { AnimatedLineChart } from './AnimatedLineChart';
import { BarChart } from './BarChart';

function Projection() {
  const [scale, setScale] = useState(1);
  const [selected, setSelected] = useState<ChartDataPoint>();
  const data = [1, 2, 3, 4].map((day) => ({
    label: `${day}`,
    value: day * scale,
    date: `2025-03-0${day}`,
  }));

  return (
    <>
      <CustomText onPress={() => setScale(10)}>Selected {selected?.value}</CustomText>
      <BarChart
        data={data}
        width={432}
        ticks={0}
        showSelector
        onSelectedDataPointChanged={setSelected}
      />
    </>
  );
}

test('the slider starts on the last bar, follows a drag, and starts over for new figures', async () => {
  await renderUi(<Projection />);
  await screen.findByText('Selected 4');

  await act(() =>
    fireGestureHandler(getByGestureTestId('barChartSlider'), [
      { state: State.BEGAN, x: 300 },
      { state: State.ACTIVE, x: 200 },
      { state: State.ACTIVE, x: 110 },
    ]),
  );
  await screen.findByText('Selected 2');

  await fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  await fireEvent.press(screen.getByText('Selected 1'));

  expect(await screen.findByText('Selected 40')).toBeOnTheScreen();
});

const series = [{ date: '2025-03-05', value: 1 }];

test('the line chart opens on the fourth range and switches on a press', async () => {
  await renderUi(
    <AnimatedLineChart data={Array(4).fill(series)} chartLabels={['1M', '6M', '1Y', 'All']} />,
  );
  expect(await screen.findByRole('radio', { name: 'All' })).toBeChecked();

  await fireEvent.press(screen.getByRole('radio', { name: '6M' }));

  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('6M');
});

test('a screen reader steps through the line chart, from its latest point', async () => {
  const days = ['2025-03-05', '2025-03-06', '2025-03-07'];
  // The last point is repeated, as where a series is padded.
  const points = [...days, ...days.slice(-1)].map((date, index) => ({ date, value: index + 1 }));
  await renderUi(<AnimatedLineChart data={[points]} initialChartIndex={0} />);
  const chart = await screen.findByRole('adjustable');
  expect(chart).toHaveAccessibilityValue({ text: '$3, Mar 7, 2025' });

  const step = (actionName: string) =>
    fireEvent(chart, 'accessibilityAction', { nativeEvent: { actionName } });
  for (const name of ['increment', 'decrement', 'decrement', 'decrement']) await step(name);
  expect(chart).toHaveAccessibilityValue({ text: '$1, Mar 5, 2025' });
});

test('a line chart with too few series and labels still draws, and its message can be pressed', async () => {
  const onPress = jest.fn();
  await renderUi(
    <AnimatedLineChart data={[series, []]} chartLabels={['1M']} noData noDataOnPress={onPress} />,
  );

  await fireEvent.press(await screen.findByRole('button', { name: /No investments to show/ }));

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('radio', { name: 'Chart 2' })).toBeChecked();
});
