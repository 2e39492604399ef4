import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { renderUi } from '@/testing/renderUi';
import { Carousel } from './Carousel';
import { SwipeableRow } from './SwipeableRow';
import { Toggle } from './Toggle';

test.each([
  [{}, [[false]], 0],
  [{ loading: true }, [], 0],
  [{ disabled: true }, [], 1],
  [{ disabled: true, loading: true }, [], 1],
])('a press on a toggle with %o', async (state, toggles, disabledPresses) => {
  const handlers = { onToggle: jest.fn(), onDisabledPress: jest.fn() };
  await renderUi(<Toggle title="Auto invest" isToggledOn {...state} {...handlers} />);

  await userEvent.press(screen.getByRole('switch', { name: 'Auto invest', checked: true }));
  expect(handlers.onToggle.mock.calls).toEqual(toggles);
  expect(handlers.onDisabledPress).toHaveBeenCalledTimes(disabledPresses);
});

test('a screen reader reaches the actions of a swipeable row, unless one is under way', async () => {
  const onCancel = jest.fn();
  const onEdit = jest.fn();
  await renderUi(
    <SwipeableRow
      actions={[
        { title: 'Cancel', backgroundColor: 'red', onPress: onCancel, loading: true },
        { title: 'Edit', backgroundColor: 'blue', onPress: onEdit },
      ]}
    >
      <Text>Weekly</Text>
    </SwipeableRow>,
  );

  for (const actionName of ['Cancel', 'Edit']) {
    await fireEvent(screen.getByRole('group'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  }
  expect(onCancel).not.toHaveBeenCalled();
  expect(onEdit).toHaveBeenCalledTimes(1);
});

test.each([
  ['a long drag', 0, { translationX: -200, velocityX: 0 }, [[1]]],
  ['a hard flick', 2, { translationX: 40, velocityX: 5000 }, [[1]]],
  ['a short drag', 1, { translationX: -40, velocityX: 0 }, []],
  ['a drag past the end', 2, { translationX: -200, velocityX: 0 }, []],
])('the carousel after %s', async (_, index, drag, reports) => {
  const onIndexChange = jest.fn();
  await renderUi(
    <Carousel
      data={['a', 'b', 'c']}
      index={index}
      itemWidth={300}
      onIndexChange={onIndexChange}
      renderItem={(item) => <Text>{item}</Text>}
    />,
  );

  await act(async () => fireGestureHandler(getByGestureTestId('carousel'), [drag, drag]));
  expect(onIndexChange.mock.calls).toEqual(reports);
});
