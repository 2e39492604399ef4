import { fireEvent, screen } from '@testing-library/react-native';
import { announcements } from '@/testing/announcements';
import { expectRoute, renderApp } from '@/testing/renderApp';

const start = () => renderApp({ as: 'microDepositsPosted', screen: 'VerifyDeposits' });
const verifyButton = () => screen.findByRole('button', { name: 'Verify Micro-Deposits' });

async function enterAmounts(first: string, second: string) {
  await fireEvent.changeText(await screen.findByLabelText('Micro-Deposit Amount 1'), first);
  await fireEvent.changeText(screen.getByLabelText('Micro-Deposit Amount 2'), second);
}

test('empty amounts spend no attempt, and a double press spends one', async () => {
  const { backend, user } = await start();
  await user.press(await verifyButton());
  expect(await screen.findAllByText('Required')).toHaveLength(2);

  await enterAmounts('1', '2');
  const release = backend.hold('VerifyMicroDeposits');
  const button = await verifyButton();
  await user.press(button);
  await user.press(button);
  release();

  expect(await screen.findByText('Oops!')).toBeOnTheScreen();
  expect(announcements().at(-1)).toMatch(/do not match our records.* need to Contact Us\.$/s);
  expect(backend.requestsTo('VerifyMicroDeposits')).toHaveLength(1);
});

test('an empty answer is not taken for a verification', async () => {
  const { backend, user } = await start();
  backend.fail('VerifyMicroDeposits', 'nullPayload');
  await enterAmounts('12', '7');
  await user.press(await verifyButton());

  await expectRoute('Error');
});

test('each press asks again for a bank that could not be read', async () => {
  const { backend, user } = await renderApp({
    as: 'microDepositsPosted',
    screen: 'VerifyDeposits',
    prepare: ({ fail }) => fail('BankAccountInfo', 'dropped'),
  });
  await enterAmounts('12', '7');
  await user.press(await verifyButton());
  await user.press(await screen.findByRole('button', { name: 'Try Again' }));
  await expectRoute('VerifyDeposits');

  backend.heal();
  await user.press(await verifyButton());
  await screen.findByTestId('transferFundsScreen');
  expect(backend.requestsTo('VerifyMicroDeposits')).toHaveLength(1);
});

test('a verification whose answer was lost leads on too', async () => {
  const { backend, user } = await start();
  backend.fail('VerifyMicroDeposits', 'answerLost');
  await enterAmounts('12', '7');
  await user.press(await verifyButton());
  await user.press(await screen.findByRole('button', { name: 'Try Again' }));

  await screen.findByTestId('transferFundsScreen');
});
