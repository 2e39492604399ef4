import type { AppDriver } from './support/AppDriver.ts';
import {
  completeAddressStep,
  completeBusinessStep,
  completePersonalStep,
  field,
  finishIdentityCheck,
  passIdentityVerification,
} from './support/identitySteps.ts';
import { expect, test } from './support/journey.ts';

test.beforeEach(({ backend }) => backend.holdProgress());

test('an individual is verified, and finds the dashboard under the next step', async ({
  app,
  backend,
}) => {
  await app.start({ as: 'kycNotCompleted', screen: 'KycFlow' });
  await passIdentityVerification(app, backend);

  await app.expectRoute('MoveFundsInitiation');
  await app.button('Back').last().click();
  await app.expectRoute('Dashboard');
});

test('a transfer begun outside a flow is resumed, and not an abandoned investment', async ({
  app,
  backend,
}) => {
  await app.start({
    as: 'kycNotCompleted',
    screen: 'TransferFunds',
    params: { initialAmountCents: 600_000 },
    stored: { navigationStateKey: 'existing user needs kyc during investment flow' },
  });
  await expect(app.text('Tidewater Savings')).toBeVisible();
  await app.button('Continue').click();
  await passIdentityVerification(app, backend);

  await app.expectRoute('TransferConfirmation');
  await expect(app.text('$6,000.00')).toBeVisible();
});

test('a business keeps its values through a refusal and a step back', async ({ app, backend }) => {
  await app.start({ as: 'business', screen: 'KycFlow' });
  await completePersonalStep(app);
  await completeAddressStep(app);
  await completeBusinessStep(app, '9876543');

  await expect(app.text('EIN is invalid.')).toBeVisible();
  await app.button('Try Again').click();
  await app.expectRoute('VerifyBusiness');
  await field(app, 'Business EIN').fill('987654321');
  await app.pressBackKey();
  await completeAddressStep(app);
  await app.expectRoute('VerifyBusiness');
  await app.button('Submit').dblclick();

  await finishIdentityCheck(app, backend);
  await expect(app.text('Your identity has been successfully verified.')).toBeVisible();
  const requests = backend.requestsTo('UpdateDwollaCustomer');
  expect(requests).toHaveLength(2);
  expect(requests[1]?.variables.input).toMatchObject({
    dwollaCustomerInput: {
      category: 'BUSINESS',
      businessName: 'Keating Holdings',
      ein: '98-7654321',
      businessClassification: 'Real estate - other',
      businessType: 'partnerShip',
    },
  });
});

test('details that are sent back can be submitted again', async ({ app, backend }) => {
  await app.start({ as: 'kycInformationRequired' });
  await expect(app.text('NOTE: PO boxes are not recognized.')).toBeVisible();
  await completePersonalStep(app);
  await completeAddressStep(app, 'PO Box 12');
  await finishIdentityCheck(app, backend);

  await expect(field(app, 'Year')).toHaveValue('1984');
  await app.pressBackKey();
  await app.button('Cancel').click();
  await app.button('Continue').click();
  await completeAddressStep(app);
  await finishIdentityCheck(app, backend);
  await app.expectRoute('KycIdentityVerified');
});

async function submitFromLibrary(app: AppDriver, outcome: string) {
  await app.button('Select').click();
  await app.button('or, choose photo to upload').click();
  await app.choose(outcome);
  await app.button('Use & Submit').click();
}

test('a document is refused by storage, accepted, and asked for again', async ({
  app,
  backend,
  page,
}) => {
  await page.route(
    '**/uploads/**',
    (route) => route.fulfill({ status: 403, headers: { 'access-control-allow-origin': '*' } }),
    { times: 1 },
  );
  await app.start({ as: 'kycDocumentationRequired' });
  await page.getByRole('radio', { name: 'Passport' }).click();
  await submitFromLibrary(app, 'Blurred photo');
  await expect(app.text('Failed to upload. Try again')).toBeVisible();
  expect(backend.requestsTo('UploadVerificationDocument')).toEqual([]);

  await app.button('Use & Submit').click();
  await expect(app.text('it can take up to 3 to 5 days')).toBeVisible();
  expect(backend.requestsTo('UploadVerificationDocument')[0]?.variables.input).toMatchObject({
    hostedDocument: { documentType: 'PASSPORT', etag: backend.world.uploads.at(-1)?.etag },
  });

  await finishIdentityCheck(app, backend);
  await expect(app.text('Uploaded document is unclear.')).toBeVisible();
  await submitFromLibrary(app, 'Blurred photo');
  await expect(app.text('Duplicate upload. Try again')).toBeVisible();

  await page.getByRole('link', { name: 'Retake Photo' }).click();
  await app.choose('Clear photo');
  await app.button('Use & Submit').click();
  await finishIdentityCheck(app, backend);
  await app.expectRoute('KycIdentityVerified');
  for (const { signature } of backend.world.uploads) app.secret(signature);
});
