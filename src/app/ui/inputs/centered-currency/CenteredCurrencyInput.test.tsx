import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState, type ComponentProps } from 'react';
import { announcements } from '@/testing/announcements';
import { renderUi } from '@/testing/renderUi';
import { CenteredCurrencyInput } from './CenteredCurrencyInput';

function Example(props: Partial<ComponentProps<typeof CenteredCurrencyInput>>) {
  const [cents, setCents] = useState(0);
  return <CenteredCurrencyInput amountCents={cents} setFieldValue={setCents} {...props} />;
}

async function pressKeys(...names: string[]) {
  for (const name of names) await userEvent.press(screen.getByRole('button', { name }));
}

test('the pad stops at the maximum, a preset ends the typing of decimals, and each amount is said', async () => {
  await renderUi(<Example numberPad maxValue={200_000} buttonValuesInCents={[99_900, 100_000]} />);
  const amount = screen.getByTestId('numberPadAmount');

  await pressKeys('9', '9', '9', '9', 'Decimal point', '0');
  expect(amount).toHaveTextContent('$999.0');

  await userEvent.press(screen.getByRole('radio', { name: '$999' }));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('$999');

  await pressKeys('Delete', '5');
  expect(amount).toHaveTextContent('$5');
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(announcements().slice(-5)).toEqual(['$999.', '$999.0', '$999', '$0', '$5']);
});

test('presses that come before the first is drawn all count', async () => {
  await renderUi(<Example numberPad buttonValuesInCents={[20_000]} />);
  const amount = screen.getByTestId('numberPadAmount');
  const key = (name: string) => screen.getByRole('button', { name });
  async function pressAtOnce(...controls: ReturnType<typeof key>[]) {
    await act(async () => {
      for (const control of controls) await fireEvent.press(control);
    });
  }

  await pressAtOnce(key('7'), key('5'));
  expect(amount).toHaveTextContent('$75');
  await pressAtOnce(key('Delete'));
  await pressAtOnce(screen.getByRole('radio', { name: '$200' }), key('7'));
  expect(amount).toHaveTextContent('$7');
});

test('the hint names the minimum that the screen enforces, until an error replaces it', async () => {
  await renderUi(<Example showMinimumInvestmentHint />);
  expect(screen.getByText('(Minimum first investment is $100)')).toBeOnTheScreen();

  await screen.rerender(<Example showMinimumInvestmentHint minimumCents={100_000} />);
  expect(screen.getByText('(Minimum first investment is $1,000)')).toBeOnTheScreen();

  await screen.rerender(<Example showMinimumInvestmentHint amountCentsError="Too small" />);
  expect(screen.getByRole('alert')).toHaveTextContent('Too small');
  expect(screen.queryByText(/Minimum first/)).toBeNull();
});
