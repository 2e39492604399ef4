import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';

const open = (options: Parameters<typeof renderApp>[0] = {}) =>
  renderApp({ as: 'staff', screen: Navigation.ProfileInformation, ...options });

const enter = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);
const saveButton = () => screen.queryByRole('button', { name: 'Save' });
const findSave = () => screen.findByRole('button', { name: 'Save', busy: false });

test('a failure is no longer shown once the next try has worked', async () => {
  const { backend, user } = await open();
  backend.fail('UpdateUser', 'nullPayload', { times: 1 });
  await enter('First Name', 'Wren');
  await user.press(await findSave());
  await screen.findByText(/^It appears there was an error/);

  await user.press(await findSave());
  expect(await screen.findByText('Successfully Saved')).toBeOnTheScreen();
});

test('a saved change can be changed back, even when the accounts did not reload', async () => {
  const { backend, user } = await open();
  await enter('First Name', 'Wren');
  await findSave();
  backend.fail('Accounts', 'dropped');
  await user.press(await findSave());
  await screen.findByText('Successfully Saved');
  expect(saveButton()).toBeNull();

  await enter('First Name', 'Sam');
  await user.press(await findSave());

  await waitFor(() => expect(backend.investor('staff').firstName).toBe('Sam'));
});

test('an incomplete address on file shows its errors at once and blocks saving', async () => {
  const { backend, user } = await open({
    prepare: (backend) =>
      Object.assign(backend.investor('staff').address, { state: null, zipcode: '00000' }),
  });
  expect(await screen.findByText('Must be a valid zip code')).toBeOnTheScreen();
  expect(screen.getByText('Required')).toBeOnTheScreen();

  await enter('City', 'Norfolk');
  await user.press(await findSave());

  expect(await screen.findByText('all required fields must be completed')).toBeOnTheScreen();
  expect(backend.requestsTo('UpdateUser')).toEqual([]);
});

test('a refused user update leaves the address alone and the edits in place', async () => {
  const { backend, user } = await open();
  await enter('Email', 'mfa@example.com');
  await user.press(await findSave());

  expect(await screen.findByText('Email has already been taken.')).toBeOnTheScreen();
  expect(backend.requestsTo('ModifyAddress')).toEqual([]);
  expect(saveButton()).toBeOnTheScreen();
});

test('with MFA on, the code is asked for only once the address is saved', async () => {
  const { backend, user } = await open({ as: 'mfa' });
  backend.fail('ModifyAddress', { payloadError: { detail: 'unknown city' } }, { times: 1 });
  await enter('City', 'Norfolk');

  await user.press(await findSave());
  await screen.findByText('Unknown city.');
  await expectRoute(Navigation.ProfileInformation);

  await user.press(await findSave());
  await expectRoute(Navigation.MfaVerification);
  expect(backend.investor('mfa').address.city).toBe('Norfolk');
});

test('nothing is saved from a profile that failed to reload, and the fresh one spares an edit', async () => {
  const { backend, user } = await renderApp({ as: 'staff' });
  const investor = backend.investor('staff');
  Object.assign(investor, { firstName: 'Samuel', lastName: 'Hale' });
  investor.address.zipcode = '23220-1234';
  backend.fail('Accounts', 'dropped');
  await openScreen(Navigation.ProfileInformation);
  await screen.findByRole('button', { name: /Try Again/ });
  backend.heal();

  await enter('First Name', 'Wren');
  await user.press(await findSave());
  await screen.findByDisplayValue('Hale');
  expect(backend.requestsTo('UpdateUser')).toEqual([]);

  await user.press(await findSave());
  await screen.findByText('Successfully Saved');
  expect(investor).toMatchObject({
    firstName: 'Wren',
    lastName: 'Hale',
    address: { zipcode: '23220-1234' },
  });
});

test('a second try leaves alone what was changed elsewhere while the form was open', async () => {
  const { backend, user } = await open();
  const investor = backend.investor('staff');
  backend.fail('UpdateUser', 'dropped', { times: 1 });
  await enter('First Name', 'Wren');
  await user.press(await findSave());
  await screen.findByText(/reliable network connection/);
  Object.assign(investor, { lastName: 'Hale', email: 'hale@example.com' });
  investor.address.city = 'Norfolk';
  await user.press(await findSave());

  await screen.findByText('Successfully Saved');
  expect(investor).toMatchObject({
    firstName: 'Wren',
    lastName: 'Hale',
    email: 'hale@example.com',
    address: { city: 'Norfolk' },
  });

  backend.fail('Accounts', 'dropped');
  await enter('First Name', 'Robin');
  Object.assign(investor, { lastName: 'Moss', email: 'moss@example.com' });
  await user.press(await findSave());
  await waitFor(() => expect(investor.firstName).toBe('Robin'));
  expect(investor).toMatchObject({ lastName: 'Moss', email: 'moss@example.com' });
});

test('an edit that was refused and taken back is no edit', async () => {
  const { backend, user } = await open();
  const investor = backend.investor('staff');
  const earlier = investor.lastName ?? '';
  backend.fail('UpdateUser', { payloadError: { detail: 'not now' } }, { times: 1 });
  await enter('Last Name', 'Dale');
  await user.press(await findSave());
  await screen.findByText('Not now.');

  await enter('Last Name', earlier);
  await enter('First Name', 'Wren');
  investor.lastName = 'Hale';
  await user.press(await findSave());
  await screen.findByText('Successfully Saved');
  expect(investor).toMatchObject({ firstName: 'Wren', lastName: 'Hale' });
});

test('a refusal does not make an earlier save certain', async () => {
  const { backend, user } = await open();
  const earlier = backend.investor('staff').firstName ?? '';
  backend.fail('UpdateUser', 'answerLost', { times: 1 });
  backend.fail('Accounts', 'dropped');
  await enter('First Name', 'Wren');
  await user.press(await findSave());
  await screen.findByText(/reliable network connection/);

  backend.fail('UpdateUser', { payloadError: { detail: 'not now' } }, { times: 1 });
  await enter('First Name', earlier);
  await enter('Last Name', 'Hale');
  await user.press(await findSave());
  await screen.findByText('Not now.');
  await user.press(await findSave());
  await screen.findByText('Successfully Saved');
  expect(backend.investor('staff')).toMatchObject({ firstName: earlier, lastName: 'Hale' });
});

test('an edited address is saved whole, although the one on file has changed', async () => {
  const { backend, user } = await open();
  await enter('Address', '5 New Street');
  const { address } = backend.investor('staff');
  const { city } = address;
  Object.assign(address, { city: 'Albany' });
  await openScreen(Navigation.Security);
  await pressBackKey();
  await user.press(await findSave());

  await screen.findByText('Successfully Saved');
  expect(address).toMatchObject({ address1: '5 New Street', city });
});

test('a new e-mail address is still verified when the address was refused at first', async () => {
  const { backend, user } = await open();
  backend.fail('ModifyAddress', { payloadError: { detail: 'not now' } }, { times: 1 });
  await enter('Email', 'a&b@example.com ');

  await user.press(await findSave());
  await screen.findByText('Not now.');
  await user.press(await findSave());

  await expectRoute(Navigation.ContactInformationVerification);
});

test('a mistyped e-mail address can be corrected at once', async () => {
  const { backend, user } = await open({
    prepare: ({ investor }) => void (investor('staff').smsVerified = false),
  });
  await enter('Email', 'sam@exmaple.com');
  await user.press(await findSave());
  await expectRoute(Navigation.ContactInformationVerification);

  await pressBackKey();
  await expectRoute(Navigation.ProfileInformation);
  await enter('Email', 'sam@example.com');
  await user.press(await findSave());

  await expectRoute(Navigation.ContactInformationVerification);
  expect(backend.investor('staff').email).toBe('sam@example.com');
});

test.each([
  ['was carried out', 'answerLost', Navigation.ContactInformationVerification],
  ['never arrived', 'dropped', Navigation.ProfileInformation],
] as const)(
  'after a save that %s unheard, the e-mail address in use decides',
  async (_, fault, route) => {
    const { backend, user } = await open();
    const earlier = backend.investor('staff').email ?? '';
    backend.fail('UpdateUser', fault, { times: 1 });
    await enter('Email', 'a&b@example.com');
    const reads = backend.requestsTo('Accounts').length;
    await user.press(await findSave());
    await screen.findByText(/reliable network connection/);
    await waitFor(() => expect(backend.requestsTo('Accounts').length).toBeGreaterThan(reads));

    if (fault === 'dropped') {
      await enter('Email', earlier);
      await enter('First Name', 'Wren');
    }
    await user.press(await findSave());
    await waitFor(() => expect(backend.requestsTo('ModifyAddress')).toHaveLength(1));
    await expectRoute(route);
  },
);

test('what is typed during a save stays, be it the earlier value', async () => {
  const { backend, user } = await open();
  const earlier = backend.investor('staff').firstName ?? '';
  await enter('First Name', 'Wren');
  const answer = backend.hold('UpdateUser');
  await user.press(await findSave());
  await enter('First Name', earlier);
  await enter('Last Name', 'Hale');
  await act(async () => answer());
  await screen.findByText('Successfully Saved');

  await user.press(await findSave());
  await waitFor(() =>
    expect(backend.investor('staff')).toMatchObject({ firstName: earlier, lastName: 'Hale' }),
  );
});

describe('an earlier e-mail address that replaces one saved elsewhere', () => {
  async function openBesideChange() {
    const { backend, user } = await open();
    const staff = backend.investor('staff');
    const earlier = staff.email ?? '';
    await openScreen(Navigation.Security);
    staff.email = 'sam@exmaple.com';

    return {
      backend,
      user,
      async typeEarlier() {
        await enter('Email', 'sam');
        await enter('Email', earlier);
      },
      async expectSaved() {
        await user.press(await findSave());
        await waitFor(() => expect(staff.email).toBe(earlier));
      },
    };
  }

  test('can be typed while that is being read', async () => {
    const { backend, typeEarlier, expectSaved } = await openBesideChange();
    const answer = backend.hold('Accounts');
    await pressBackKey();
    await typeEarlier();
    await act(async () => answer());

    await expectSaved();
  });

  test('can be typed after that could not be read', async () => {
    const { backend, user, typeEarlier, expectSaved } = await openBesideChange();
    backend.fail('Accounts', 'dropped', { times: 1 });
    await pressBackKey();
    const retry = await screen.findByRole('button', { name: /Try Again/ });
    await typeEarlier();
    await user.press(retry);

    await expectSaved();
  });
});

test('the question about unsaved changes goes once they are saved', async () => {
  const { backend, user } = await open();
  await enter('First Name', 'Wren');
  const answer = backend.hold('UpdateUser');
  await user.press(await findSave());
  await pressBackKey();
  await screen.findByRole('button', { name: 'Leave' });

  answer();
  await screen.findByText('Successfully Saved');
  expect(screen.queryByRole('button', { name: 'Leave' })).toBeNull();
});

test('a save that is answered after the sign-out reaches neither the screen nor the support chat', async () => {
  const { backend, user } = await open();
  await enter('First Name', 'Wren');
  const answer = backend.hold('UpdateUser');
  await user.press(await findSave());
  await openScreen(Navigation.TabProfileMenu);
  await user.press(await screen.findByRole('button', { name: 'Sign Out' }));
  await expectRoute(Navigation.Landing);

  await act(async () => answer());

  expect(backend.investor('staff').firstName).toBe('Wren');
  expect(JSON.stringify(standIns.callsTo('supportChat.updateUser'))).not.toContain('Wren');
  expect(screen.queryByRole('alert')).toBeNull();
});
