import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderUi } from '@/testing/renderUi';
import { Notification } from './Notification';
import { PaginationWithPageNumber } from './PaginationWithPageNumber';
import { PromoBanner } from './PromoBanner';

const onPress = () => {};

test.each([
  [{ message: null }, 'Fallback'],
  [{ message: '' }, ''],
  [{ message: ['Transfer ', 'failed'] }, 'Transfer failed'],
  [{ message: 'Failed', onPress }, 'FailedDismiss'],
  [{ message: 'Failed', onPress, dismissible: false }, 'Failed'],
  [{ message: 'Failed', onPress, dismissible: false, actionText: 'Fix' }, 'FailedFix'],
  [{ message: 'Failed', actionText: 'Fix' }, 'Failed'],
])('a notification with %j reads "%s"', async (props, text) => {
  await renderUi(<Notification {...props}>Fallback</Notification>);

  expect(screen.getByTestId('notification')).toHaveTextContent(text);
});

test.each([
  [1, 5, [2]],
  [3, 5, [2, 4]],
  [5, 5, [4]],
  [1, 1, []],
  [1, 0, []],
])('page %d of %d leads to %j', async (page, count, reachable) => {
  const setPageNumber = jest.fn();
  await renderUi(
    <PaginationWithPageNumber
      currentPage={page}
      totalPageCount={count}
      setPageNumber={setPageNumber}
    />,
  );

  for (const arrow of screen.queryAllByRole('button')) await fireEvent.press(arrow);

  expect(screen.getByText(`${page} of ${count}`)).toBeOnTheScreen();
  expect(setPageNumber.mock.calls.flat()).toEqual(reachable);
});

test("a promotion's message, link and close control each run only their own action", async () => {
  const presses: string[] = [];
  await renderUi(
    <PromoBanner
      message="Earn $50"
      linkMessage="Terms"
      onMessagePress={() => presses.push('message')}
      onLinkPress={() => presses.push('link')}
      onDismiss={() => presses.push('dismiss')}
    />,
  );

  for (const name of ['Terms', 'Dismiss', 'Earn $50'])
    await fireEvent.press(screen.getByRole('button', { name }));

  expect(presses).toEqual(['link', 'dismiss', 'message']);
});

test.each([{ onDismiss: onPress, dismissible: false }, { dismissible: true }])(
  'a promotion with %j cannot be closed',
  async (props) => {
    await renderUi(<PromoBanner message="Earn $50" {...props} />);

    expect(screen.queryByRole('button')).toBeNull();
  },
);

test('the gift box opens only when it is given a delay', async () => {
  await renderUi(
    <>
      <PromoBanner icon="giftBoxOpen" />
      <PromoBanner icon="giftBoxOpen" delayMs={20} />
    </>,
  );
  const playing = () =>
    screen.container
      .queryAll(({ type }) => type === 'LottieView')
      .map(({ props }) => props.autoPlay);

  await waitFor(() => expect(playing()).toEqual([false, true]));
});
