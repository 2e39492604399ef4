import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { AccountsQuery } from '@/app/api/generated/operations';
import { geocoding } from '@/platform/geocoding';
import type { Place } from '@/platform/geocoding/types';
import { standIns } from '@/platform/stand-ins/handle';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, openScreen, pressBackKey, renderApp, swipeBack } from '@/testing/renderApp';
import { findButton, untilLoaded } from '@/testing/screenQueries';

const fill = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

async function completePersonalStep() {
  await screen.findByDisplayValue('Crewe');
  await fill('Legal First Name', 'Nadezhda');
  await fill('Phone Number', '8045550142');
  await fill('Social Security Number or ITIN', '123456789');
  await fill('Month', '1');
  await fill('Day', '5');
  await fill('Year', '1984');
  await fireEvent.press(await findButton('Continue'));
  await screen.findByLabelText('City');
}

/** Opens the flow over the waiting screen, which reads the accounts when the app comes back. */
async function openAddressStep(options?: Parameters<typeof renderApp>[0]) {
  const app = await renderApp({
    as: 'kycNotCompleted',
    screen: 'VerifyIdentityPending',
    ...options,
  });
  await screen.findByText('Processing');
  await openScreen('KycFlow');
  await completePersonalStep();
  return app;
}

afterEach(() => jest.restoreAllMocks());

test('sends a corrected name, once, although the accounts were read again meanwhile', async () => {
  const { backend } = await openAddressStep({
    prepare: ({ investor }) => (investor('kycNotCompleted').address.address2 = 'Apt 4'),
  });
  const reads = () => backend.requestsTo('Accounts').length;

  const readsBefore = reads();
  await act(async () => standIns.emit('appState', 'active'));
  await waitFor(() => expect(reads()).toBe(readsBefore + 1));
  await fill('ZIP/Postal Code', '02134');
  const release = backend.hold('UpdateDwollaCustomer');
  const submit = await findButton('Submit');
  // Both presses land before the screen is drawn again.
  const click = submit.props.onClick as () => void;
  await act(async () => [click(), click()]);
  await swipeBack();
  await expectRoute('VerifyAddress');
  release();

  await expectRoute('VerifyIdentityPending');
  expect(backend.requestsTo('UpdateDwollaCustomer').map(({ variables }) => variables)).toEqual([
    {
      input: {
        dwollaCustomerInput: {
          id: Number(backend.investor('kycNotCompleted').customer.id),
          category: 'INDIVIDUAL',
          firstName: 'Nadezhda',
          middleName: '',
          lastName: 'Crewe',
          phoneNumber: '(804) 555-0142',
          ssn: '123456789',
          dob: '1/5/1984',
          address1: '48 Wharf Street',
          address2: 'Apt 4',
          zipcode: '02134',
          city: 'Richmond',
          addressState: 'VA',
        },
        updateUserAndUserAddress: true,
        upgradeDwollaCustomerToVerified: true,
      },
    },
  ]);
});

test('a changed address replaces the one that the step wrote, and not a corrected name', async () => {
  const { backend, user } = await openAddressStep();
  await fill('Apartment, Suite, Etc.', 'Apt 4');
  await pressBackKey();
  await expectRoute('VerifyInfo');

  backend.investor('kycNotCompleted').address.address1 = '9 Mill Lane';
  await act(async () => standIns.emit('appState', 'active'));
  await user.press(await findButton('Continue'));
  await screen.findByDisplayValue('9 Mill Lane');
  await user.press(await findButton('Submit'));

  await expectRoute('VerifyIdentityPending');
  expect(backend.requestsTo('UpdateDwollaCustomer')[0]?.variables.input).toMatchObject({
    dwollaCustomerInput: { firstName: 'Nadezhda', address1: '9 Mill Lane', address2: '' },
  });
});

test('a refusal says what to correct', async () => {
  const { backend, user } = await openAddressStep();
  backend.fail('UpdateDwollaCustomer', { payloadError: { detail: 'date of birth is invalid' } });

  await user.press(await findButton('Submit'));

  expect(await screen.findByText(/^Date of birth is invalid\./)).toBeOnTheScreen();
});

test('a swipe back keeps what was typed into the address step', async () => {
  const { user } = await openAddressStep();
  await fill('Address', '5 New Street');
  await swipeBack();
  await expectRoute('VerifyInfo');

  await user.press(await findButton('Continue'));
  expect(await screen.findByDisplayValue('5 New Street')).toBeOnTheScreen();
});

test('a changed address reaches the address step while that is open', async () => {
  const { backend } = await renderApp({ as: 'kycNotCompleted', screen: 'VerifyIdentityPending' });
  await screen.findByText('Processing');
  await openScreen('VerifyAddress');
  await screen.findByDisplayValue('48 Wharf Street');

  backend.investor('kycNotCompleted').address.address1 = '9 Mill Lane';
  await act(async () => standIns.emit('appState', 'active'));
  await screen.findByDisplayValue('9 Mill Lane');
});

test("the zip code's place arrives though the street has been typed", async () => {
  let answer: ((place: Place) => void) | undefined;
  const lookUp = new Promise<Place>((resolve) => (answer = resolve));
  jest.spyOn(geocoding, 'getCityState').mockReturnValue(lookUp);
  await renderApp({
    as: 'kycNotCompleted',
    screen: 'VerifyAddress',
    prepare: ({ investor }) =>
      Object.assign(investor('kycNotCompleted').address, {
        address1: null,
        city: null,
        state: null,
      }),
  });
  await screen.findByLabelText('City');
  await fill('Address', '5 New Street');

  await act(async () => answer?.({ city: 'Tucson', state: 'AZ' }));
  expect(screen.getByDisplayValue('Tucson')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('AZ')).toBeOnTheScreen();
});

test('what is typed into the address step outlives a change of the account', async () => {
  const { backend, user } = await openAddressStep();
  await fill('Address', '5 New Street');

  const investor = backend.investor('kycNotCompleted');
  investor.kycState = 'INFORMATION_REQUIRED';
  Object.assign(investor.address, { address2: 'Apt 7', city: 'Albany' });
  await act(async () => standIns.emit('appState', 'active'));
  // The personal step, underneath, tells that the accounts have arrived.
  await screen.findByText(/re-submit your form/, { includeHiddenElements: true });
  await user.press(await findButton('Submit'));

  await expectRoute('VerifyIdentityPending');
  expect(backend.requestsTo('UpdateDwollaCustomer')[0]?.variables.input).toMatchObject({
    dwollaCustomerInput: { address1: '5 New Street', address2: '', city: 'Richmond' },
  });
});

test.each(['KycFlow', 'VerifyInfo'])(
  'details whose answer was lost are not asked for again, from %s',
  async (first) => {
    const { user } = await renderApp({
      as: 'kycNotCompleted',
      screen: first,
      prepare: ({ fail }) => fail('UpdateDwollaCustomer', 'answerLost'),
    });
    await completePersonalStep();
    await user.press(await findButton('Submit'));
    await user.press(await findButton('Try Again'));

    await expectRoute('VerifyIdentityPending');
  },
);

test('a state that stays is no answer for a minute, and an empty answer never is one', async () => {
  const { backend, user } = await renderApp({
    as: 'kycNotCompleted',
    prepare: ({ investor }) => (investor('kycNotCompleted').kycState = 'INFORMATION_REQUIRED'),
  });
  await completePersonalStep();
  alterAnswers<AccountsQuery>('query Accounts(', ({ fetchUserByClient }) => {
    Object.assign(fetchUserByClient ?? {}, { kycState: 'INFORMATION_REQUIRED' });
  });
  await user.press(await findButton('Submit'));
  await expectRoute('VerifyIdentityPending');
  await act(async () => standIns.emit('appState', 'active'));

  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  const reports = () => standIns.callsTo('errorReporter.error').length;
  const reportsBefore = reports();
  backend.fail('Accounts', 'nullPayload', { times: 1 });
  await act(async () => standIns.emit('appState', 'active'));
  await waitFor(() => expect(reports()).toBeGreaterThan(reportsBefore));
  await expectRoute('VerifyIdentityPending');

  await act(async () => standIns.emit('appState', 'active'));
  await expectRoute('VerifyInfo');
  expect(screen.queryByText(/had trouble verifying/)).toBeNull();
});

test('outside a flow, fills city and state from the zip code and fails on an empty answer', async () => {
  await renderApp({
    as: 'kycNotCompleted',
    screen: 'VerifyInfo',
    prepare(backend) {
      const { address } = backend.investor('kycNotCompleted');
      Object.assign(address, { city: null, state: null, zipcode: '85701' });
      backend.fail('UpdateDwollaCustomer', 'nullPayload');
    },
  });
  await completePersonalStep();
  expect(screen.getByLabelText('City')).toHaveDisplayValue('Tucson');
  expect(screen.getByLabelText('State')).toHaveDisplayValue('AZ');

  await fireEvent.press(await findButton('Submit'));
  await expectRoute('Error');
});

test.each([
  ['INDIVIDUAL', /I'm a business/, 'Continue'],
  ['BUSINESS', /I'm an individual/, 'Submit'],
] as const)(
  'someone on file as %s who answers %s is verified as that',
  async (category, answer, last) => {
    const { user } = await renderApp({
      as: 'onboarding',
      prepare: ({ investor }) => (investor('onboarding').customer.category = category),
    });
    await user.press(await findButton(answer));
    await expectRoute('OnboardingAccredited');
    await openScreen('VerifyAddress');

    await screen.findByLabelText('City');
    expect(screen.getByTestId('kycSubmitButton')).toHaveTextContent(last);
  },
);

test('a deposit made during onboarding is what verification leads back to', async () => {
  const { backend, user } = await renderApp({
    as: 'kycNotCompleted',
    screen: 'TransferFunds',
    params: { initialAmountCents: 600_000 },
    prepare: ({ investor }) => (investor('kycNotCompleted').isOnboarding = true),
  });
  await screen.findByTestId('transferFundsScreen');
  await untilLoaded();
  await user.press(await findButton('Continue'));
  await expectRoute('VerifyInfo');

  backend.investor('kycNotCompleted').kycState = 'ACTIVE_HAS_COMPLETED_KYC';
  await openScreen('KycIdentityVerified');
  await user.press(await findButton('Start Investing'));

  await expectRoute('TransferConfirmation');
  expect(await screen.findByText('$6,000.00')).toBeOnTheScreen();
});

test('a later verification resumes no order once the wait has been skipped', async () => {
  const { user } = await renderApp({
    as: 'kycNotCompleted',
    screen: 'TransferFunds',
    params: { initialAmountCents: 600_000 },
  });
  await screen.findByTestId('transferFundsScreen');
  await untilLoaded();
  await user.press(await findButton('Continue'));
  await expectRoute('VerifyInfo');
  await openScreen('VerifyIdentityPending');
  await user.press(await findButton('Skip for now'));
  await expectRoute('Dashboard');

  await openScreen('KycIdentityVerified');
  await user.press(await findButton('Start Investing'));

  await expectRoute('MoveFundsInitiation');
});

test.each([
  ['PENDING', 'VerifyIdentityPending'],
  ['DOCUMENTATION_REQUIRED', 'AdditionalInfo'],
  ['BROKEN', 'OnboardingAccountError'],
] as const)('a user whose state is %s is shown %s', async (kycState, route) => {
  await renderApp({
    as: 'kycNotCompleted',
    screen: 'KycFlow',
    prepare: (backend) => Object.assign(backend.investor('kycNotCompleted'), { kycState }),
  });
  await expectRoute(route);
});

test('whom the log-in holds at the first form can sign out instead', async () => {
  const { user } = await renderApp({ as: 'kycInformationRequired' });
  await expectRoute('VerifyInfo');
  await user.press(await findButton('Back'));
  await user.press(await findButton('Sign out'));
  await expectRoute('Landing');
});
