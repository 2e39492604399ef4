import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { expectRoute, openScreen, renderApp } from '@/testing/renderApp';

async function open({ smsVerified }: { smsVerified: boolean }) {
  const { backend, user } = await renderApp({
    as: 'staff',
    screen: Navigation.EditMobilePhone,
    prepare: (backend) => Object.assign(backend.investor('staff'), { smsVerified }),
  });

  async function save(number: string) {
    await fireEvent.changeText(await screen.findByLabelText('Phone number'), number);
    await user.press(screen.getByRole('button', { name: 'Save Changes' }));
  }
  return { backend, save };
}

test('a blank or implausible number is explained, and a good one leads back', async () => {
  const { backend, save } = await open({ smsVerified: true });

  await save('');
  expect(await screen.findByText('Can not be blank')).toBeOnTheScreen();
  expect(backend.requestsTo('UpdateUser')).toEqual([]);

  await save('804555');
  expect(await screen.findByText('Your phone number was not recognized.')).toBeOnTheScreen();

  await save('8045550199');
  await expectRoute(Navigation.Security);
  expect(backend.requestsTo('InitiateSmsVerification')).toEqual([]);
});

test('when the first verification cannot be started the user is told, and may try again', async () => {
  const { backend, save } = await open({ smsVerified: false });
  backend.fail('InitiateSmsVerification', 'dropped', { times: 1 });

  await save('8045550199');
  expect(await screen.findByText(/network/i)).toBeOnTheScreen();

  await save('8045550199');
  await expectRoute(Navigation.ContactInformationVerification);
});

test('a number abroad is saved without verification', async () => {
  const { backend, save } = await open({ smsVerified: false });

  await save('+44 20 7946 0958');

  expect(await screen.findByText('Setting updated')).toBeOnTheScreen();
  expect(backend.investor('staff').phoneNumberE164).toBe('+442079460958');
});

test('a number that was changed meanwhile is not written back', async () => {
  const { backend, user } = await renderApp({ as: 'staff' });
  Object.assign(backend.investor('staff'), {
    phoneNumber: '(804) 555-0199',
    phoneNumberE164: '+18045550199',
  });
  await openScreen(Navigation.EditMobilePhone);
  await user.press(await screen.findByRole('button', { name: 'Save Changes', busy: false }));

  expect(await screen.findByText('Setting updated')).toBeOnTheScreen();
  expect(backend.investor('staff').phoneNumberE164).toBe('+18045550199');
});

test('a number whose answer was lost can be taken back', async () => {
  const { backend, user } = await renderApp({
    as: 'staff',
    screen: Navigation.EditMobilePhone,
  });
  const number = await screen.findByLabelText('Phone number');
  const before: string = number.props.value;
  const findSave = () => screen.findByRole('button', { name: 'Save Changes', busy: false });
  backend.fail('UpdateUser', 'answerLost', { times: 1 });
  const answerReread = backend.hold(
    ({ operationName }) =>
      operationName === 'Accounts' && backend.requestsTo('UpdateUser').length > 0,
  );
  await fireEvent.changeText(number, '4155550123');
  await user.press(await findSave());
  await screen.findByText(/reliable network connection/);
  await fireEvent.changeText(number, before);
  await act(async () => answerReread());
  await user.press(await findSave());

  await waitFor(() => expect(backend.requestsTo('UpdateUser')).toHaveLength(2));
  expect(backend.investor('staff').phoneNumberE164).not.toBe('+14155550123');
});
