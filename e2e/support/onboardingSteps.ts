import { expect } from '@playwright/test';
import type { Backend } from '../../local-backend/createBackend.ts';
import type { AppDriver } from './AppDriver.ts';

export const ORDER = 'CreateTransferLinkedInvestment';

/** Earlier steps stay mounted under the one on show, and several have a "Continue". */
export const continueButton = (app: AppDriver) => app.page.getByTestId('continueButton').last();

export async function chooseInvestorType(app: AppDriver, type: 'individual' | 'business') {
  await app.expectRoute('OnboardingIndividualOrBusiness');
  await app.page.getByTestId(`${type}Button`).click();
}

export async function answerAccreditation(app: AppDriver, isAccredited: boolean) {
  await app.expectRoute('OnboardingAccredited');
  await app.page.getByTestId(isAccredited ? 'accreditedButton' : 'notAccreditedButton').click();
}

/** The local backend refuses a zip code that starts with 000. */
export async function enterZipCode(app: AppDriver, zipCode = '23220') {
  await app.expectRoute('OnboardingLocation');
  await app.page.getByTestId('zipCodeInput').fill(zipCode);
  await continueButton(app).click();
}

/** Leaves the referral step, and waits until the bank link can be opened. */
export async function continueToBankLink(app: AppDriver) {
  await app.expectRoute('OnboardingReferralCode');
  const linkToken = app.page.waitForResponse(
    (response) => response.request().postData()?.includes('RetrievePlaidToken') ?? false,
  );
  await continueButton(app).click();
  await (await linkToken).finished();
}

export async function linkFirstBank(app: AppDriver, outcome = 'Link checking') {
  await app.expectRoute('OnboardingLinkBankAccount');
  await app.button('Connect My Bank').click();
  await app.choose(outcome);
}

/** Picks one of the preset amounts, such as "$2,500". */
export async function chooseFirstAmount(app: AppDriver, preset: string) {
  await app.expectRoute('OnboardingInvestmentAmount');
  await app.page.getByRole('radio', { name: preset, exact: true }).click();
  await continueButton(app).click();
}

export async function confirmFirstInvestment(app: AppDriver) {
  await app.expectRoute('OnboardingInvestmentConfirmation');
  await app.button('Invest').click();
}

/** Presses "Invest" twice, and the back key both before and after the order is answered. */
export async function confirmImpatiently(app: AppDriver, backend: Backend) {
  await app.expectRoute('OnboardingInvestmentConfirmation');
  const answer = backend.hold(ORDER);
  await app.button('Invest').dblclick();
  await expect.poll(() => backend.requestsTo(ORDER)).toHaveLength(1);
  await app.pressBackKey();
  answer();
  await app.expectRoute('TransferPushNotificationPrompt');
  await app.pressBackKey();
}

/** Declines notifications, and closes the summary that then covers the dashboard. */
export async function leaveForDashboard(app: AppDriver) {
  await app.expectRoute('TransferPushNotificationPrompt');
  await app.button('No, Thank You').click();
  await app.expectRoute('Dashboard');
  await app.button('Go to Dashboard').click();
}

/** An individual who is not accredited and has no referral code, up to the first amount. */
export async function reachFirstAmount(app: AppDriver) {
  await chooseInvestorType(app, 'individual');
  await answerAccreditation(app, false);
  await enterZipCode(app);
  await continueToBankLink(app);
  await linkFirstBank(app);
}

/** From the first onboarding step to the dashboard, with $2,500 invested. */
export async function completeOnboarding(app: AppDriver) {
  await reachFirstAmount(app);
  await chooseFirstAmount(app, '$2,500');
  await confirmFirstInvestment(app);
  await leaveForDashboard(app);
}
