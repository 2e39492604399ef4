import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderUi } from '@/testing/renderUi';
import { Section } from './Section';
import { SectionHeader } from './SectionHeader';

test('the title of a section runs its action, or else its tooltip', async () => {
  const onPress = jest.fn();
  const onPressTooltip = jest.fn();
  await renderUi(<Section label="Earnings" balance="$5.00" {...{ onPress, onPressTooltip }} />);
  expect(screen.queryByText('$5.00')).toBeNull();

  await userEvent.press(screen.getByRole('button', { name: 'Earnings' }));
  await userEvent.press(screen.getByRole('button', { name: 'More information' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(onPressTooltip).toHaveBeenCalledTimes(1);

  await screen.rerender(<Section label="Earnings" onPressTooltip={onPressTooltip} />);
  await userEvent.press(screen.getByRole('button', { name: 'Earnings' }));
  expect(onPressTooltip).toHaveBeenCalledTimes(2);
});

test('a section header starts collapsed, and reports every press', async () => {
  const onPress = jest.fn();
  await renderUi(
    <SectionHeader title="March" onPress={onPress}>
      <Text>Details</Text>
    </SectionHeader>,
  );

  await userEvent.press(screen.getByRole('button', { expanded: false }));
  expect(screen.getByText('Details')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { expanded: true }));
  expect(screen.queryByText('Details')).toBeNull();
  expect(onPress).toHaveBeenCalledTimes(2);
});
