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

test('keys that come before the first is drawn all count', async () => {
  await renderUi(<Example numberPad />);
  const keys = ['7', '5', '0'].map((name) => screen.getByRole('button', { name }));
  await act(async () => {
    for (const key of keys) await fireEvent.press(key);
  });
  expect(screen.getByTestId('numberPadAmount')).toHaveTextContent('$750');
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
