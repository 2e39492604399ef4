import { screen, type userEvent } from '@testing-library/react-native';
import {
  DEMO_LOGINS,
  DEMO_PASSWORD,
  type InvestorKey,
} from '../../local-backend/seeds/investors.ts';

/** Fills in the log-in page and sends it. */
export async function logIn(user: ReturnType<typeof userEvent.setup>, as: InvestorKey) {
  await user.paste(await screen.findByLabelText('Email Address'), DEMO_LOGINS[as].email);
  await user.paste(screen.getByLabelText('Password'), DEMO_PASSWORD);
  await user.press(screen.getByTestId('logInButton'));
}
