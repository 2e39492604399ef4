import { expectRoute, openScreen, renderApp } from './renderApp';

/** Starts the app as someone who has just registered, and skips ahead to one step of the flow. */
export async function renderOnboardingStep(step: string, start?: Parameters<typeof renderApp>[0]) {
  const app = await renderApp({ as: 'onboarding', ...start });
  await expectRoute('OnboardingIndividualOrBusiness');
  await openScreen(step);
  await expectRoute(step);
  return app;
}
