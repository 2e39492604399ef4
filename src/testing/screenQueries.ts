import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';

export const findButton = (name: string | RegExp) => screen.findByRole('button', { name });

/** Waits until the screen's own spinner has gone. */
export const untilLoaded = () =>
  waitFor(() => expect(screen.queryByTestId('screenBusy')).toBeNull());

export function pullToRefresh(testID = 'screenScrollView') {
  const control: { onRefresh: () => void } = screen.getByTestId(testID).props.refreshControl.props;
  return act(async () => control.onRefresh());
}

type Element = ReturnType<typeof screen.getByTestId>;

/** Takes one of the actions that a swipe reveals, on the row around `element`. */
export async function swipe(element: Element, actionName: string): Promise<void> {
  if (!element.props.onAccessibilityAction && element.parent)
    return swipe(element.parent, actionName);
  await fireEvent(element, 'accessibilityAction', { nativeEvent: { actionName } });
}

export async function swipeRow(testID: string, actionName: string) {
  await swipe(within(await screen.findByTestId(testID)).getByRole('group'), actionName);
}
