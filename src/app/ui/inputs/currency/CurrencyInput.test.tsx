import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { announcements } from '@/testing/announcements';
import { renderUi } from '@/testing/renderUi';
import { CurrencyInput } from './CurrencyInput';

function Example({ startCents }: { startCents: number }) {
  const [cents, setCents] = useState(startCents);
  return <CurrencyInput amountCents={cents} onAmountCentsChange={setCents} />;
}

test.each([
  [0, '500', '$5.00'],
  [0, '007', '$0.07'],
  [0, '٠٥۰', '$0.50'],
  [0, '1234x56', '$1,234.56'],
  [100_000, '750', '$7.50'],
  [100_000, '.', '$1,000.00'],
  [0, '999999991', '$999,999.99'],
  [42, '{Backspace}{Backspace}', '$0.00'],
])('from %i cents, typing "%s" shows and says %s', async (startCents, keys, shown) => {
  await renderUi(<Example startCents={startCents} />);
  await userEvent.type(screen.getByLabelText('Amount'), keys);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(announcements().at(-1)).toBe(shown);
});

test('offers to clear the amount only while it has the focus', async () => {
  await renderUi(<Example startCents={1234} />);
  expect(screen.queryByRole('button', { name: 'Clear' })).toBeNull();

  await fireEvent(screen.getByLabelText('Amount'), 'focus');
  await userEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByText('$0.00')).toBeOnTheScreen();
});

test('keeps the amount when a keyboard reports a deletion as it leaves', async () => {
  await renderUi(<Example startCents={100_000} />);
  const field = screen.getByLabelText('Amount');
  await fireEvent(field, 'focus');
  await act(async () => {
    await fireEvent(field, 'blur');
    await fireEvent(field, 'keyPress', { nativeEvent: { key: 'Backspace' } });
  });
  expect(screen.getByText('$1,000.00')).toBeOnTheScreen();
});

test("a digit begins a new amount after Android's back key, which leaves the field its focus", async () => {
  await renderUi(<Example startCents={0} />);
  const field = screen.getByLabelText('Amount');
  await fireEvent(field, 'focus');
  await fireEvent.changeText(field, '75000');
  expect(field).toHaveDisplayValue('75000');

  await act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  expect(field).toHaveDisplayValue('');
  expect(screen.getByText('$750.00')).toBeOnTheScreen();
});
