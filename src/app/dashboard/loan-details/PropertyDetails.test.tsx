/*
 * Checks both ways a loan reaches the screen: a failed request must end in the error text with no
 * loading bones or sections left, and a loan passed in the params must show without any request.
 */
import { screen } from '@testing-library/react-native';
import { openScreen, renderApp } from '@/testing/renderApp';

test.each(['dropped', 'nullPayload'] as const)(
  'a loan whose request ends as "%s" shows the load error',
  async (fault) => {
    const { backend } = await renderApp({ as: 'funded' });
    // Set before the screen opens, because opening it with only an id starts the request.
    backend.fail('SingleLro', fault);

    await openScreen('PropertyDetails', { loanId: '1001' });

    await screen.findByText('error loading data');
    expect(screen.queryByTestId('bone')).toBeNull();
    expect(screen.queryByText('PROJECT SUMMARY')).toBeNull();
  },
);

test('a loan that is handed over is shown without a request, gaps and all', async () => {
  // With city null the locality shrinks to "GA 30303", with no stray comma.
  const address = { address1: '12 Rowan Lane', city: null, state: 'GA', zipcode: '30303' };
  const { backend } = await renderApp({
    as: 'funded',
    screen: 'PropertyDetails',
    params: { loan: { id: '7', address, coverImageUrl: '//cdn.example.com/a.png' } },
  });

  await screen.findByText('GA 30303');
  expect(screen.getByText('1 of 1')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Next photo' })).toBeNull();
  expect(screen.getByRole('button', { name: 'BORROWER SUMMARY' })).toBeCollapsed();
  expect(backend.requestsTo('SingleLro')).toEqual([]);
});
