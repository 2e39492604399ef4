import {
  DEMO_LOGINS,
  DEMO_PASSWORD,
  type InvestorKey,
} from '../../local-backend/seeds/investors.ts';
import type { AppDriver } from './AppDriver.ts';

export async function openLogIn(app: AppDriver) {
  if ((await app.currentRoute()) === 'Landing') await app.button('Log In to Your Account').click();
  await app.expectRoute('LogIn');
}

/** Sends a seeded investor's log-in, from the landing page or the log-in page. */
export async function logIn(app: AppDriver, key: InvestorKey, password = DEMO_PASSWORD) {
  await openLogIn(app);
  await app.page.getByTestId('emailOrMobileNumberInput').fill(DEMO_LOGINS[key].email);
  await app.page.getByTestId('passwordInput').fill(app.secret(password));
  await app.button('Log In').click();
}
