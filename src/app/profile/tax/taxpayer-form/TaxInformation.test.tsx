import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '@/app/vocabulary';
import { alterAnswers } from '@/testing/alterAnswers';
import { expectRoute, openScreen, pressBackKey, renderApp } from '@/testing/renderApp';
import { untilLoaded } from '@/testing/screenQueries';

const field = (label: string) => screen.getByLabelText(label);
const saveButton = () => screen.queryByRole('button', { name: 'Save' });
const findSaveButton = () => screen.findByRole('button', { name: 'Save' });

async function untilIdle() {
  await screen.findByLabelText('City');
  await untilLoaded();
}

test('fresh data replaces what the menu knew, the filing type too, but not an edit', async () => {
  const { backend, user } = await renderApp({ as: 'seasoned' });
  const [fresh] = backend.investor('seasoned').taxPayers;
  const stale = { id: fresh?.id, city: 'Oldtown', address2: 'Apt 9', businessAccount: true };
  const answer = backend.hold('TaxPayer');
  await openScreen(Navigation.TaxInformation, { taxPayer: stale });

  // A busy screen takes no touches, but a field that has the focus still takes keys.
  const lastName = await screen.findByLabelText('Legal Last Name');
  const typeIn = lastName.props.onChangeText as (text: string) => void;
  await act(async () => typeIn('Hale'));
  answer();
  await untilIdle();
  await user.press(await findSaveButton());

  await screen.findByText('Successfully Saved');
  expect(backend.investor('seasoned').taxPayers).toHaveLength(1);
  expect(backend.requestsTo('UpdateTaxPayer')).toHaveLength(1);
  expect(fresh).toMatchObject({ lastName: 'Hale', businessAccount: false });
  expect(fresh?.city).not.toBe('Oldtown');
  expect(fresh?.address2).not.toBe('Apt 9');
});

test.each(['lost', 'empty'])('a create whose answer was %s is not sent again', async (answer) => {
  const { backend, user } = await renderApp({
    as: 'seasoned',
    screen: Navigation.TaxInformation,
    prepare(prepared) {
      prepared.investor('seasoned').taxPayers = [];
      if (answer === 'lost') prepared.fail('CreateTaxPayer', 'answerLost');
    },
  });
  if (answer === 'empty') {
    alterAnswers<object>('CreateTaxPayer', (data) => Object.assign(data, { createTaxPayer: null }));
  }
  await untilIdle();
  await user.paste(field('Social Security Number'), '123456789');
  await user.press(await findSaveButton());

  await user.press(await screen.findByRole('button', { name: 'Try Again' }));
  await untilIdle();
  await user.press(await findSaveButton());

  await screen.findByText('Successfully Saved');
  expect(backend.investor('seasoned').taxPayers).toHaveLength(1);
});

test('a tax payer that is created late is not created again, nor its filing type brought back', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { backend, user } = await renderApp({
    as: 'seasoned',
    screen: Navigation.TaxInformation,
    prepare: (prepared) => (prepared.investor('seasoned').taxPayers = []),
  });
  await untilIdle();
  await user.press(screen.getByRole('radio', { name: 'Business' }));
  await user.paste(field('Business Name'), 'Hale Ltd');
  await user.paste(field('EIN'), '123456789');
  backend.fail('CreateTaxPayer', { carriedOutAfterMs: 5000 }, { times: 1 });
  await user.press(await findSaveButton());
  await user.press(await screen.findByRole('button', { name: 'Try Again' }));
  await untilIdle();

  await user.press(screen.getByRole('radio', { name: 'Individual' }));
  await user.paste(field('Social Security Number'), '123456789');
  await user.press(await findSaveButton());
  expect(screen.getByTestId('screenBusy')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(10_000));

  await screen.findByText('Successfully Saved');
  expect(backend.investor('seasoned').taxPayers).toMatchObject([{ businessAccount: false }]);
  jest.useRealTimers();
});

test.each([
  ['the profile', null],
  ["the menu's older record", { firstName: 'Old', city: 'Oldtown', obfuscatedSsn: '***-**-4821' }],
])('a tax payer first found at Save is shown, and not overwritten with %s', async (_, older) => {
  const { backend, user } = await renderApp({ as: 'seasoned' });
  const [stored] = backend.investor('seasoned').taxPayers;
  Object.assign(stored ?? {}, { city: 'Newport' });
  backend.fail('TaxPayer', 'dropped', { times: 1 });
  await openScreen(Navigation.TaxInformation, { taxPayer: older && { ...older, id: stored?.id } });
  await screen.findByRole('button', { name: /Try Again/ });
  await untilIdle();

  await user.paste(field('Social Security Number'), '123456789');
  await user.press(await findSaveButton());
  await screen.findByDisplayValue('Newport');
  expect(backend.requestsTo('UpdateTaxPayer')).toEqual([]);

  await untilIdle();
  await user.press(await findSaveButton());
  await screen.findByText('Successfully Saved');
  expect(backend.investor('seasoned').taxPayers).toMatchObject([
    { city: 'Newport', obfuscatedSsn: '***-**-6789' },
  ]);
});

test('nothing is saved while the tax payer cannot be read', async () => {
  const { backend, user } = await renderApp({
    as: 'seasoned',
    screen: Navigation.TaxInformation,
    prepare: (prepared) => prepared.fail('TaxPayer', 'dropped'),
  });
  await untilIdle();
  await user.paste(field('Social Security Number'), '123456789');
  await user.press(await findSaveButton());

  await expectRoute(Navigation.Error);
  expect(backend.requestsTo('CreateTaxPayer')).toEqual([]);
  expect(backend.requestsTo('UpdateTaxPayer')).toEqual([]);
});

test("the city's next key opens the list of states", async () => {
  await renderApp({ as: 'seasoned', screen: Navigation.TaxInformation });
  await untilIdle();

  await fireEvent(field('City'), 'submitEditing');

  expect(screen.getByTestId('stateDropdown', { includeHiddenElements: true })).toBeExpanded();
});

test('an incomplete form is not sent, and leaving it asks first', async () => {
  const { backend, user } = await renderApp({ as: 'seasoned', screen: Navigation.TaxInformation });
  await untilIdle();
  expect(saveButton()).toBeNull();

  await user.clear(field('Social Security Number'));
  await user.press(await findSaveButton());
  expect(await screen.findByRole('alert')).toHaveTextContent('Required');
  expect(screen.getByText('all required fields must be completed')).toBeOnTheScreen();
  expect(field('Social Security Number')).toHaveProp('placeholder', '***-**-4821');
  expect(backend.requestsTo('UpdateTaxPayer')).toEqual([]);

  await pressBackKey();
  await user.press(await screen.findByRole('button', { name: 'Leave' }));
  await expectRoute(Navigation.Dashboard);
});

test('the form cannot be left while a tax payer is being created', async () => {
  const { backend, user } = await renderApp({
    as: 'seasoned',
    screen: Navigation.TaxInformation,
    prepare: (prepared) => (prepared.investor('seasoned').taxPayers = []),
  });
  await untilIdle();
  await user.paste(field('Social Security Number'), '123456789');
  const answer = backend.hold('CreateTaxPayer');
  await user.press(await findSaveButton());
  await waitFor(() => expect(backend.requestsTo('CreateTaxPayer')).toHaveLength(1));
  await pressBackKey();
  await expectRoute(Navigation.TaxInformation);
  expect(screen.queryByRole('button', { name: 'Leave' })).toBeNull();

  await act(async () => answer());
  await screen.findByText('Successfully Saved');
});
