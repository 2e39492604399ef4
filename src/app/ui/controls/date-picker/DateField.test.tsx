import { screen, userEvent } from '@testing-library/react-native';
import { renderUi } from '@/testing/renderUi';
import { DateField } from './DateField';

// The times of day must not take the first or the last day out of the range.
const RANGE = { startDate: new Date(2027, 1, 10, 23, 30), endDate: '2027-03-15T00:00:00Z' };

const day = (name: string) => screen.getByRole('radio', { name: new RegExp(name) });
const button = (name: string) => screen.getByRole('button', { name });

async function openPicker(date: string) {
  const onConfirm = jest.fn();
  await renderUi(
    <DateField aria-label="Start" date={date} validRange={RANGE} onConfirm={onConfirm} />,
  );
  await userEvent.press(screen.getByRole('button', { name: /^Start/ }));
  await screen.findByText('February 2027');
  return onConfirm;
}

test('offers the days of the range, ends included, and confirms the day picked', async () => {
  const onConfirm = await openPicker('2027-02-28T00:00:00Z');
  expect(day('Sunday, February 28,')).toBeChecked();
  expect(day('February 9,')).toBeDisabled();
  expect(day('February 10,')).toBeEnabled();
  expect(button('Previous month')).toBeDisabled();

  await userEvent.press(button('Next month'));
  expect(day('March 16,')).toBeDisabled();
  expect(button('Next month')).toBeDisabled();

  await userEvent.press(day('March 15,'));
  await userEvent.press(button('Save'));
  expect(onConfirm.mock.calls).toEqual([['2027-03-15']]);
  expect(screen.queryByText('March 2027')).toBeNull();
});

test('a day outside the range cannot be saved, and cancelling confirms nothing', async () => {
  const onConfirm = await openPicker('2026-12-01');
  expect(button('Save')).toBeDisabled();

  await userEvent.press(day('February 12,'));
  await userEvent.press(button('Cancel'));
  expect(onConfirm).not.toHaveBeenCalled();
  expect(button('Start, 12/1/2026')).toBeCollapsed();
});
