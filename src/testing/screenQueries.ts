import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

export const findButton = (name: string | RegExp) => screen.findByRole('button', { name });

/** Waits until the screen's own spinner has gone. */
export const untilLoaded = () =>
  waitFor(() => expect(screen.queryByTestId('screenBusy')).toBeNull());

export function pullToRefresh(testID = 'screenScrollView') {
  const control: { onRefresh: () => void } = screen.getByTestId(testID).props.refreshControl.props;
  return act(async () => control.onRefresh());
}

/** Takes one of the actions that a swipe reveals. */
export async function swipeRow(testID: string, actionName: string) {
  const row = await screen.findByTestId(testID);
  await fireEvent(within(row).getByRole('group'), 'accessibilityAction', {
    nativeEvent: { actionName },
  });
}
