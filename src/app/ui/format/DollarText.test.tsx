import { screen } from '@testing-library/react-native';
import { renderUi } from '@/testing/renderUi';
import { DollarText } from './DollarText';

test('a zero amount wins over the content, and a missing one shows no figure', async () => {
  await renderUi(
    <>
      <DollarText amountCents={0}>{500}</DollarText>
      <DollarText>{123_456}</DollarText>
      <DollarText amountCents={null} />
    </>,
  );

  expect(screen.getAllByText(/\d/)).toHaveLength(2);
  expect(screen.getByLabelText('$0.00')).toHaveTextContent('0.00');
  expect(screen.getByLabelText('$1,234.56')).toHaveTextContent('1,234.56');
});
