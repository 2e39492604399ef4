import { screen } from '@testing-library/react-native';
import { Navigation, strings } from '@/app/vocabulary';
import { renderApp } from '@/testing/renderApp';
import { findButton } from '@/testing/screenQueries';

test('disbursements that failed to load do not read as none, and a press asks again', async () => {
  const { backend, user } = await renderApp({
    as: 'corbelOnly',
    screen: Navigation.CorbelDisbursementHistory,
    prepare: (backend) => backend.fail('DailyCorbelDisbursementGroupCollection', 'dropped'),
  });
  const tryAgain = await findButton(/Try Again/);
  expect(screen.queryByText(strings.DISBURSEMENTS_HISTORY.NO_DISBURSEMENTS_FOUND)).toBeNull();

  backend.heal();
  await user.press(tryAgain);

  expect(await screen.findAllByRole('button', { name: /, \d{4}/ })).not.toEqual([]);
});

test('an account that has never been paid is told so', async () => {
  await renderApp({ as: 'funded', screen: Navigation.CorbelDisbursementHistory });

  await screen.findByText(strings.DISBURSEMENTS_HISTORY.NO_DISBURSEMENTS_FOUND);
});
