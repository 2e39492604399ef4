import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderUi } from '@/testing/renderUi';
import { CodeInput, type CodeInputHandle } from './CodeInput';

test('reports a full code once, and again after it is cleared and pasted over a few digits', async () => {
  const onFilled = jest.fn();
  const ref = createRef<CodeInputHandle>();
  await renderUi(<CodeInput ref={ref} onFilled={onFilled} />);
  const field = screen.getByLabelText('Verification code');

  await userEvent.type(field, '12x345678');
  expect(onFilled.mock.calls).toEqual([['123456']]);

  await act(() => ref.current?.clear());
  expect(field).toHaveDisplayValue('');

  await userEvent.type(field, '99');
  await fireEvent.changeText(field, '99654 321');
  expect(onFilled.mock.calls).toEqual([['123456'], ['654321']]);

  const message = 'For 2 minutes, your code is 246810. Call (804) 555-0142';
  await fireEvent.changeText(field, `654321${message}`);
  expect(onFilled).toHaveBeenLastCalledWith('246810');
});
