import type { Backend } from '../../local-backend/createBackend.ts';
import type { AppDriver } from './AppDriver.ts';

/** A visible field of a form. A text must be its whole label. */
export const field = (app: AppDriver, label: string) =>
  app.page.getByLabel(label, { exact: true }).filter({ visible: true }).last();

async function fillIn(app: AppDriver, values: Record<string, string>) {
  for (const [label, value] of Object.entries(values)) await field(app, label).fill(value);
}

/** Fills in what the account does not know. The local backend wants a document for an SSN in 0000. */
export async function completePersonalStep(app: AppDriver, ssn = '123456789') {
  await app.expectRoute('VerifyInfo');
  app.secret(ssn.replace(/(\d{3})(\d{2})/, '$1-$2-'));
  await fillIn(app, {
    'Phone Number': '8045550142',
    'Social Security Number or ITIN': app.secret(ssn),
    Month: '4',
    Day: '17',
    Year: '1984',
  });
  await app.page.getByTestId('kycSubmitButton').last().click();
}

/** The local backend sends a PO box back for more information. */
export async function completeAddressStep(app: AppDriver, street = '48 Wharf Street') {
  await app.expectRoute('VerifyAddress');
  await fillIn(app, { Address: street, 'ZIP/Postal Code': '23220', City: 'Richmond', State: 'VA' });
  await app.page.getByTestId('kycSubmitButton').last().click();
}

export async function completeBusinessStep(app: AppDriver, ein = '987654321') {
  await app.expectRoute('VerifyBusiness');
  await fillIn(app, { 'Business Name': 'Keating Holdings', 'Business EIN': app.secret(ein) });
  await app.page.getByTestId('businessClassificationDropdown').click();
  await app.page.getByRole('radio', { name: 'Real estate - other' }).click();
  await app.page.getByTestId('businessTypeDropdown').click();
  await app.page.getByRole('radio', { name: 'Partnership' }).click();
  await app.page.getByTestId('kycSubmitButton').last().click();
}

/** Ends the backend's check and has the waiting screen read the result, without the wait. */
export async function finishIdentityCheck(app: AppDriver, backend: Backend) {
  await app.text('Processing').waitFor();
  backend.moveOn();
  await app.emit('appState', 'active');
}

/** Takes an individual from the first KYC step to whatever verification interrupted. */
export async function passIdentityVerification(app: AppDriver, backend: Backend) {
  await completePersonalStep(app);
  await completeAddressStep(app);
  await finishIdentityCheck(app, backend);
  await app.button('Start Investing').click();
}
