import { fireEvent, screen } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { renderApp } from '@/testing/renderApp';
import { DEMO_PASSWORD } from '../../../../../local-backend/seeds/investors.ts';

const NEW_PASSWORD = 'Quiet-Estuary-97#';

test('a wrong old password is explained without being reported, and can be put right', async () => {
  const { backend, user } = await renderApp({ as: 'staff', screen: Navigation.UpdatePassword });
  await fireEvent.changeText(await screen.findByLabelText('Old Password'), 'not-my-password');
  await fireEvent.changeText(screen.getByLabelText('New Password'), NEW_PASSWORD);

  await user.press(screen.getByRole('button', { name: 'Save' }));
  expect(await screen.findByText(/Your current password is incorrect/)).toBeOnTheScreen();
  expect(JSON.stringify(standIns.calls)).not.toMatch(/not-my-password|Quiet-Estuary/);

  await user.press(screen.getByRole('button', { name: 'Try Again' }));
  await fireEvent.changeText(await screen.findByLabelText('Old Password'), DEMO_PASSWORD);
  await user.press(screen.getByRole('button', { name: 'Save' }));
  expect(await screen.findByText('Successfully Saved')).toBeOnTheScreen();
  expect(backend.investor('staff').password).toBe(NEW_PASSWORD);
});
