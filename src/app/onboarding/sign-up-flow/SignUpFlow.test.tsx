import { act, screen, waitFor } from '@testing-library/react-native';
import { DarkFlag, Navigation } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { DEMO_CODE, DEMO_PASSWORD } from '../../../../local-backend/seeds/demoSecrets.ts';

const FIND_OR_CREATE = 'FindOrCreateOrphanedContactInformationVerification';
const REGISTER = 'RegisterOnboardingUser';
const EMAIL = 'maya@example.com';
const TRY_LATER = /Please try again later/;

async function openSignUp(flags = {}) {
  const app = await renderApp({ screen: Navigation.SignUpFlow, standIns: { flags } });

  const press = async (name: string) => app.user.press(await screen.findByRole('button', { name }));

  async function fill(label: string, text: string) {
    const field = await screen.findByLabelText(label);
    await app.user.paste(field, text);
  }

  async function verify(label = 'Email Address', contact = EMAIL) {
    await fill(label, contact);
    await press('Continue');
    await fill('Verification code', DEMO_CODE);
    await expectRoute(Navigation.SignUpCreateAccount);
  }

  async function fillAccount() {
    await fill('Full Legal Name', 'Maya Okafor');
    await fill('Password', DEMO_PASSWORD);
  }

  return { ...app, press, fill, verify, fillAccount };
}

describe('the contact', () => {
  test('a refused address shows under its field; other failures leave one snackbar', async () => {
    const { backend, fill, press } = await openSignUp();
    const payloadError = { code: 'VALIDATIONS_FAILED', detail: 'Email is invalid' } as const;
    backend.fail(FIND_OR_CREATE, { payloadError }, { times: 1 });

    await fill('Email Address', EMAIL);
    await press('Continue');
    expect(await screen.findByText('Invalid email')).toBeOnTheScreen();
    expect(screen.queryByText(TRY_LATER)).toBeNull();
    expect(standIns.callsTo('errorReporter.log')).toEqual([]);

    await fill('Email Address', 'seasoned@example.com');
    expect(screen.queryByText('Invalid email')).toBeNull();
    await press('Continue');
    await screen.findByText(TRY_LATER);
    await press('Continue');
    await waitFor(() => expect(backend.requestsTo(FIND_OR_CREATE)).toHaveLength(3));
    await waitFor(() => expect(screen.getAllByText(TRY_LATER)).toHaveLength(1));
    expect(standIns.callsTo('errorReporter.log')[0]?.[0]).toMatch('DUPLICATE_RESOURCE');
  });

  test('the late answer for an address that was left does not replace the next one', async () => {
    const { backend, fill, press } = await openSignUp();
    const answer = backend.hold((request) => request === backend.requestsTo(FIND_OR_CREATE)[0]);
    await fill('Email Address', 'mistyped@example.com');
    await press('Continue');
    await pressBackKey();
    await openScreen(Navigation.SignUpFlow);
    await fill('Email Address', EMAIL);
    await press('Continue');
    await expectRoute(Navigation.SignUpContactInformationVerification);

    await act(async () => answer());
    expect(screen.getByText(new RegExp(EMAIL))).toBeOnTheScreen();
  });

  test('the late answer to a code verifies no other address', async () => {
    const { backend, fill, press } = await openSignUp();
    const answer = backend.hold('CompleteEmailVerification');
    await fill('Email Address', 'mistyped@example.com');
    await press('Continue');
    await fill('Verification code', DEMO_CODE);
    await press('Close');
    await fill('Email Address', EMAIL);
    await press('Continue');
    await screen.findByText(new RegExp(EMAIL));

    await act(async () => answer());
    await expectRoute(Navigation.SignUpContactInformationVerification);
    await fill('Verification code', DEMO_CODE);
    await expectRoute(Navigation.SignUpCreateAccount);
  });

  test('a failure is no longer told once the next try has worked', async () => {
    const { backend, fill, press } = await openSignUp();
    for (const operation of [FIND_OR_CREATE, 'CompleteEmailVerification']) {
      backend.fail(operation, { status: 500 }, { times: 1 });
    }
    await fill('Email Address', EMAIL);
    await press('Continue');
    await screen.findByText(TRY_LATER);

    await pressBackKey();
    await waitFor(() => expect(screen.queryByText(TRY_LATER)).toBeNull());
    await openScreen(Navigation.SignUpFlow);
    await fill('Email Address', EMAIL);
    await press('Continue');
    await expectRoute(Navigation.SignUpContactInformationVerification);

    await fill('Verification code', DEMO_CODE);
    await screen.findByText(TRY_LATER);
    await press('Continue');
    await expectRoute(Navigation.SignUpCreateAccount);
    expect(screen.queryByText(TRY_LATER)).toBeNull();
  });

  test("a code's failure does not follow whoever leaves, nor turn up later", async () => {
    const { backend, fill, press } = await openSignUp();
    backend.fail('CompleteEmailVerification', { status: 500 });
    await fill('Email Address', EMAIL);
    await press('Continue');
    await fill('Verification code', DEMO_CODE);
    await screen.findByText(TRY_LATER);
    await press('Close');
    await waitFor(() => expect(screen.queryByText(TRY_LATER)).toBeNull());

    const answer = backend.hold('CompleteEmailVerification');
    await press('Continue');
    await fill('Verification code', DEMO_CODE);
    await press('Close');
    await waitFor(() =>
      expect(
        screen.queryByLabelText('Verification code', { includeHiddenElements: true }),
      ).toBeNull(),
    );
    await act(async () => answer());
    await waitFor(() => expect(standIns.callsTo('errorReporter.error')).toHaveLength(2));
    expect(screen.queryByText(TRY_LATER)).toBeNull();
  });

  test('a verified phone does not vouch for the address that was given before it', async () => {
    const { backend, fill, press, verify } = await openSignUp({
      [DarkFlag.ShowSignUpPhoneVerification]: true,
    });
    await press('Verify your email instead?');
    await fill('Email Address', EMAIL);
    await press('Continue');
    await press('Close');
    await press('Verify your phone number instead?');
    await verify('Phone number', '4045550777');

    await pressBackKey();
    await press('Verify your email instead?');
    await press('Continue');

    await expectRoute(Navigation.SignUpContactInformationVerification);
    expect(backend.requestsTo(FIND_OR_CREATE).map(({ variables }) => variables)).toMatchObject([
      { input: { contactInformation: EMAIL } },
      { input: { contactInformation: '+1(404) 555-0777', secureId: expect.any(String) } },
      { input: { contactInformation: EMAIL, contactInformationType: 'EMAIL' } },
    ]);
  });

  test.each([
    ['Email Address', EMAIL, false, 'CompleteEmailVerification'],
    ['Phone number', '4045550777', true, 'CompleteSmsVerification'],
  ])('given as %s outlasts a change of the flag', async (label, contact, byPhone, completion) => {
    const phoneFlag = (isOn: boolean) => ({ [DarkFlag.ShowSignUpPhoneVerification]: isOn });
    const { backend, fill, press } = await openSignUp(phoneFlag(byPhone));
    await fill(label, contact);
    await press('Continue');
    await expectRoute(Navigation.SignUpContactInformationVerification);

    await act(() => standIns.set({ flags: phoneFlag(!byPhone) }));
    await fill('Verification code', DEMO_CODE);
    await screen.findByLabelText('Full Legal Name');

    expect(backend.requestsTo(completion)).toHaveLength(1);
    expect(screen.queryAllByLabelText('Email Address')).toHaveLength(byPhone ? 1 : 0);
  });

  test('a foreign number turns the step to e-mail', async () => {
    const { fill, press } = await openSignUp({ [DarkFlag.ShowSignUpPhoneVerification]: true });

    await fill('Phone number', '+442079460999');
    expect(await screen.findByText(/non-US phone numbers is not available/)).toBeOnTheScreen();
    expect(screen.getByLabelText('Email Address')).toBeOnTheScreen();

    await press('Verify your phone number instead?');
    await press('Continue');
    expect(await screen.findByText('Invalid phone number')).toBeOnTheScreen();
  });
});

describe('the account', () => {
  test('a refusal can be retried, and a token beside errors still registers', async () => {
    const { backend, user, press, verify, fillAccount } = await openSignUp();
    await verify();
    await fillAccount();

    backend.fail(REGISTER, { payloadError: { detail: 'Not now' } }, { times: 1 });
    await press('Continue');
    expect(await screen.findByText(TRY_LATER)).toBeOnTheScreen();

    await user.press(await screen.findByRole('link', { name: 'Log In' }));
    await expectRoute(Navigation.LogIn);
    expect(screen.queryByText(TRY_LATER)).toBeNull();
    await pressBackKey();

    alterAnswers<{ registerOnboardingUser: object }>(REGISTER, (data) =>
      Object.assign(data.registerOnboardingUser, { errors: [{ detail: 'No e-mail was sent' }] }),
    );
    await press('Continue');

    await expectRoute(Navigation.OnboardingIndividualOrBusiness);
    expect(screen.queryByText(TRY_LATER)).toBeNull();
    expect(await keyValueStore.get('automaticallyLogInWithBiometrics')).toBe('false');
  });

  test('a waitlist that opens in the meantime takes the place of registration', async () => {
    const { backend, press, verify, fillAccount } = await openSignUp();
    await verify();
    await fillAccount();
    backend.fail(REGISTER, 'nullPayload');
    await press('Continue');
    await screen.findByText(TRY_LATER);

    const flags = { [DarkFlag.TurnOnInvestorRegistrationWaitlist]: 'https://example.com/waitlist' };
    await act(() => standIns.set({ flags }));
    await press('Continue');

    expect(standIns.callsTo('links.open')).toEqual([['https://example.com/waitlist']]);
    expect(backend.requestsTo(REGISTER)).toHaveLength(1);
    await waitFor(() => expect(screen.queryByText(TRY_LATER)).toBeNull());
  });
});
