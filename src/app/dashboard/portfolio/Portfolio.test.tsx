import { screen, waitFor, within } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';

const standIns = { pushPermission: 'granted' } as const;
const ROWS = ['Money at Work', 'Available to Invest', 'Account Value'];

async function expectAmounts(name: string, amounts: string[]) {
  const page = within(await screen.findByTestId(name));
  await waitFor(() =>
    ROWS.forEach((label, index) =>
      expect(page.getByTestId(label)).toHaveTextContent(`${label}${amounts[index]}`),
    ),
  );
}

test.each([
  ['LroPortfolio', 'funded', ['$0.00', '$-', '$-']],
  ['Portfolio', 'newcomer', ['$-', '$-', '$-']],
] as const)('%s shows no figure that it could not load', async (name, as, amounts) => {
  await renderApp({
    as,
    screen: name,
    standIns,
    prepare: ({ fail }) => fail('StartPageAccountSummary', 'dropped'),
  });
  await expectAmounts(name, [...amounts]);
});

test('someone without an automatic account has nothing in it', async () => {
  await renderApp({ as: 'funded', screen: 'Portfolio', standIns });
  await expectAmounts('Portfolio', ['$0.00', '$0.00', '$0.00']);
});
