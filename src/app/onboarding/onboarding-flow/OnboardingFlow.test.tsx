import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SIGN_UP_FORM_KEY } from '@/app/frame/storage/storageKeys';
import { expectRoute, pressBackKey, renderApp } from '@/testing/renderApp';
import { renderOnboardingStep } from '@/testing/renderOnboardingStep';
import { findButton } from '@/testing/screenQueries';

test('someone who lives abroad is welcomed first, and leaves for the dashboard', async () => {
  const { user } = await renderApp({
    as: 'international',
    prepare: ({ investor }) => (investor('international').isOnboarding = true),
  });

  await expectRoute('InternationalLanding');
  await user.press(await findButton('Close'));
  await expectRoute('Dashboard');
});

test('whoever has deposited by themselves is not asked to invest the same money', async () => {
  await renderApp({
    as: 'funded',
    prepare: ({ investor }) => (investor('funded').isOnboarding = true),
  });
  await expectRoute('Dashboard');
});

test('the close control of the first question signs out, once that is confirmed', async () => {
  const { user } = await renderOnboardingStep('OnboardingIndividualOrBusiness');

  await user.press(await findButton('Close'));
  await user.press(await findButton('Sign out'));

  await expectRoute('Landing');
});

test('a failed answer stays on its step, and the retry is sent once however often it is pressed', async () => {
  const UPDATE = 'UpdateDwollaCustomer';
  const { backend, user } = await renderOnboardingStep('OnboardingIndividualOrBusiness');
  backend.fail(UPDATE, 'nullPayload', { times: 1 });

  await user.press(await findButton(/I'm a business/));
  expect(await screen.findByText('Uh-Oh!')).toBeOnTheScreen();
  expect(await findButton(/I'm a business/)).toBeSelected();

  const answer = backend.hold(UPDATE);
  const individual = await findButton("I'm an individual");
  await user.press(individual);
  await user.press(individual);
  await waitFor(() => expect(screen.queryByText('Uh-Oh!')).toBeNull());
  answer();

  await expectRoute('OnboardingAccredited');
  expect(backend.requestsTo(UPDATE)).toHaveLength(2);
  expect(backend.investor('onboarding').customer.category).toBe('INDIVIDUAL');
});

test('the certification follows a yes, wants initials, and goes away with a no', async () => {
  const { user } = await renderOnboardingStep('OnboardingAccredited');

  await user.press(await findButton(/Yes, I am accredited/));
  await user.press(await findButton('Submit'));
  expect(await screen.findByRole('alert')).toHaveTextContent('Required');

  await user.press(await findButton('I do not wish to participate at this time'));
  await user.press(await findButton('No, I am not accredited'));
  await expectRoute('OnboardingLocation');
  await pressBackKey();
  await expectRoute('OnboardingAccredited');
});

test('a certification signed in an earlier run is not asked for again', async () => {
  const { user } = await renderOnboardingStep('OnboardingAccredited', {
    stored: { [SIGN_UP_FORM_KEY]: { hasSignedAccreditedCertification: true } },
  });

  await user.press(await findButton(/Yes, I am accredited/));
  await expectRoute('OnboardingLocation');
});

test.each([
  ['US', '23219'],
  ['IN', '560001'],
])(
  'a postal code that identity verification has corrected stays: %s %s',
  async (country, zipcode) => {
    const { user, backend } = await renderApp({
      as: 'onboarding',
      screen: 'OnboardingLocation',
      stored: { [SIGN_UP_FORM_KEY]: { zipCode: '23220', countryIsoCode: 'US' } },
      prepare: ({ investor }) =>
        Object.assign(investor('onboarding').address, {
          address1: '48 Wharf St',
          countryIsoCode: country,
          zipcode,
        }),
    });

    await user.press(await findButton('Continue'));
    await expectRoute('OnboardingReferralCode');
    expect(backend.investor('onboarding').address).toMatchObject({
      countryIsoCode: country,
      zipcode,
    });
  },
);

test.each([null, '48 Wharf St'])(
  'nothing replaces the zip code that is being typed, with the street %s on file',
  async (address1) => {
    const { user, backend } = await renderApp({
      as: 'onboarding',
      screen: 'OnboardingLocation',
      prepare: ({ investor }) =>
        Object.assign(investor('onboarding').address, { address1, zipcode: '23219' }),
    });
    const answer = backend.hold('Accounts');
    const enter = async (zipCode: string) =>
      fireEvent.changeText(await screen.findByLabelText('Zip Code'), zipCode);
    await enter('23220');
    await user.press(await findButton('Continue'));
    await expectRoute('OnboardingReferralCode');
    await pressBackKey();

    await enter('');
    expect(screen.getByLabelText('Zip Code')).toHaveDisplayValue('');
    await enter('23219');
    await act(async () => answer());
    expect(screen.getByLabelText('Zip Code')).toHaveDisplayValue('23219');
  },
);

test('a short zip code is held back, and another country needs none', async () => {
  const { backend, user } = await renderOnboardingStep('OnboardingLocation');

  await user.type(await screen.findByLabelText('Zip Code'), '2322');
  await user.press(await findButton('Continue'));
  expect(await screen.findByRole('alert')).toHaveTextContent('Must be exactly 5 digits');

  await user.press(screen.getByTestId('countryDropdown'));
  await user.press(await screen.findByRole('radio', { name: 'Albania' }));
  await waitFor(() => expect(screen.queryByLabelText('Zip Code')).toBeNull());
  await user.press(await findButton('Continue'));

  await expectRoute('OnboardingReferralCode');
  const { address, customer } = backend.investor('onboarding');
  const abroad = { countryIsoCode: 'AL', zipcode: '00000' };
  expect([address, customer.address]).toMatchObject([abroad, abroad]);

  // Their own page tells how to pay without an American bank, and leads back to whoever has one.
  await user.press(await findButton('Continue'));
  await user.press(await findButton(/Fund by wire/));
  await expectRoute('InternationalLanding');
  await user.press(await findButton('Back'));
  await expectRoute('OnboardingLinkBankAccount');
});
