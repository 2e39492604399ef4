import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { findButton, ORDERS, type Order } from '@/testing/orders';
import { expectRoute, pressBackKey, swipeBack } from '@/testing/renderApp';
import type { Fault } from '../../../local-backend/server/controls.ts';

/** In a notice, or in the dialog of a list. */
const IN_DOUBT = { text: strings.RESULTS.IN_DOUBT, button: /^(Dismiss message|Ok)$/ };

const FAULTS: Fault[] = [{ payloadError: { detail: 'Not today' } }, 'nullPayload', 'dropped'];

/** Two settings, which come to the same however often they are sent, and two that nothing sends. */
const NOT_ORDERS = [
  'RecordTermsAndConditionsAcceptance',
  'SetAutoInvestorAccountConfig',
  'ToggleRecurringFtLinkedInvestmentSchedule',
  'ToggleRecurringTransferSchedule',
];

const currentRoute = () => standIns.navigation?.currentRoute();

const receiveLink = (url: string) => act(async () => standIns.emit('link', url));

const showsSuccess = ({ success }: Order) =>
  'route' in success ? currentRoute() === success.route : screen.queryByText(success.text) !== null;

/** Both presses land before the button is drawn again, which `user.press` cannot do. */
function doublePressOf(button: Awaited<ReturnType<typeof findButton>>) {
  const onClick: (event: object) => void = button.props.onClick;
  return () =>
    act(async () => {
      onClick({});
      onClick({});
    });
}

async function open(order: Order) {
  const { backend, user } = await order.open({
    as: order.as,
    standIns: { pushPermission: 'granted' },
  });
  await screen.findAllByText(order.shows);
  const route = currentRoute() ?? '';
  const countBefore = order.count(backend.investor(order.as));
  const requests = () => backend.requestsTo(order.operation);

  async function send() {
    const sentBefore = requests().length;
    await order.ask?.();
    const pressTwice = doublePressOf(await findButton(order.button));
    await pressTwice();
    await waitFor(() => expect(requests().length).toBeGreaterThan(sentBefore));
    return pressTwice;
  }

  async function failWith(fault: Fault, thenShows = order.shows) {
    backend.fail(order.operation, fault, { times: 1 });
    await send();
    const isRefused = typeof fault === 'object';
    const { text, button } = isRefused || order.repeatsSafely ? order.failure : IN_DOUBT;
    await screen.findByText(text);
    expect(showsSuccess(order)).toBe(false);

    await user.press(await findButton(button));
    await waitFor(() => expect(screen.queryByText(text)).toBeNull());
    await expectRoute(route);
    await screen.findAllByText(thenShows);
    expect(screen.queryByTestId('loadingVeil')).toBeNull();
  }

  return {
    backend,
    route,
    send,
    failWith,
    input: order.input(backend.investor(order.as)),
    sent: () =>
      requests().map(({ variables }) =>
        Object.fromEntries(
          Object.entries(variables.input ?? {}).filter(([name]) => !name.startsWith('recaptcha')),
        ),
      ),
    carriedOut: () => order.count(backend.investor(order.as)) - countBefore,
  };
}

beforeEach(() => allowLogs('Error removing recurring', 'Event name is too long for Firebase'));

test('the table has every mutation that moves money, invests or cancels', () => {
  const topics = [
    'autoInvestor',
    'investments',
    'products',
    'recurringTransfers',
    'transferLinkedInvestments',
    'transfers',
  ];
  const mutations = topics
    .map((topic) => readFileSync(join(__dirname, `../api/${topic}.graphql`), 'utf8'))
    .flatMap((documents) => [...documents.matchAll(/^mutation (\w+)/gm)])
    .map(([, name]) => name);

  expect([...ORDERS.map(({ operation }) => operation), ...NOT_ORDERS]).toEqual(
    expect.arrayContaining(mutations),
  );
  expect(mutations).toContain('CancelInvestment');
});

describe.each(ORDERS)('$name', (order) => {
  test('outlasts each failure, and is then placed once, however slow the answer', async () => {
    const { backend, route, send, failWith, input, sent, carriedOut } = await open(order);
    for (const fault of FAULTS) await failWith(fault);
    expect(carriedOut()).toBe(0);

    const answer = backend.hold(order.operation);
    const pressAgain = await send();
    await pressAgain();
    await pressBackKey();
    await swipeBack();
    await receiveLink('https://example.com/add-investor-bank-account');
    expect(currentRoute()).toBe(route);
    // Takes the place of the link that is waiting.
    await receiveLink('https://example.com/nowhere');
    expect(showsSuccess(order)).toBe(false);
    await act(async () => answer());

    await waitFor(() => expect(showsSuccess(order)).toBe(true));
    // The button is still there while its screen slides away.
    await pressAgain();
    expect(sent()).toEqual(Array(FAULTS.length + 1).fill(input));
    expect(carriedOut()).toBe(1);
  }, 120_000);

  test('is not sent again when its answer is lost, and no success unless the accounts say so', async () => {
    const { backend, send, failWith, sent, carriedOut } = await open(order);

    if (order.movesOnAfterLostAnswer) {
      backend.fail(order.operation, 'answerLost', { times: 1 });
      await send();
      await waitFor(() => expect(showsSuccess(order)).toBe(true));
    } else {
      await failWith('answerLost', order.showsAfterLostAnswer);
    }

    expect(sent()).toHaveLength(1);
    expect(carriedOut()).toBe(1);
  });
});
