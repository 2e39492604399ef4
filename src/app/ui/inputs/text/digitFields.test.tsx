import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { renderUi } from '@/testing/renderUi';
import { applyMask } from './applyMask';
import { MaskedTextInput } from './MaskedTextInput';
import { NumericInput } from './NumericInput';

test.each([
  ['2015550123', '([000]) [000]-[0000]', '(201) 555-0123'],
  ['(201) ', '([000]) [000]-[0000]', '(201'],
  ['(', '([000]) [000]-[0000]', ''],
  ['12 34x567890', '[00]-[0000000]', '12-3456789'],
  ['00123', '[00000000000000000]', '00123'],
  ['0210000219', '[999999999]', '021000021'],
  ['٠١٩ ۰۷۹ ०७९', '[000]-[000]-[000]', '019-079-079'],
])('"%s" in the mask %s reads "%s"', (text, mask, masked) => {
  expect(applyMask(text, mask)).toBe(masked);
});

test('a numeric field shows its digits until the caller passes a new value', async () => {
  const onChange = jest.fn();
  await renderUi(<NumericInput label="SSN" value="" onNumericValueChange={onChange} />);
  const field = screen.getByLabelText('SSN');

  await userEvent.paste(field, '123 45-67ab89');
  expect(onChange).toHaveBeenLastCalledWith('123456789');
  expect(field).toHaveDisplayValue('123456789');

  await screen.rerender(
    <NumericInput label="SSN" value="123-45-6789" onNumericValueChange={onChange} />,
  );
  expect(field).toHaveDisplayValue('123-45-6789');
});

function PhoneNumber() {
  const [text, setText] = useState('4045550123');
  return (
    <MaskedTextInput
      label="Phone"
      mask="([000]) [000]-[0000]"
      value={text}
      onChangeText={setText}
    />
  );
}

test('on a phone, a masked field places the caret after an edit and then lets it go', async () => {
  await renderUi(<PhoneNumber />);
  const field = screen.getByLabelText('Phone');
  const text = '(404) 55-0123';

  await fireEvent(field, 'change', { nativeEvent: { text, selection: { start: 8, end: 8 } } });
  await fireEvent.changeText(field, text);
  expect(field).toHaveDisplayValue('(404) 550-123');
  expect(field).toHaveProp('selection', { start: 8, end: 8 });

  await fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start: 2, end: 2 } } });
  expect(field.props.selection).toBeUndefined();
});
