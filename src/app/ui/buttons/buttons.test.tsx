/*
 * Renders the buttons through `renderUi` and finds them by role and name, much as assistive
 * technology would. Tables of props cover `AppButton`'s presses, labels and colours. Single tests
 * then follow the support link's fallback, the toolbar arrows and `BottomButton`, with mocks
 * recording what each press set off.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { LinkFailureContext } from '@/app/ui/text/LinkFailureContext';
import { AppConstants } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { renderUi } from '@/testing/renderUi';
import { AppButton, type AppButtonProps } from './AppButton';
import { BottomButton } from './BottomButton';
import { SupportLink } from './SupportLink';
import { ToolbarArrows } from './ToolbarArrows';

describe('AppButton', () => {
  // Each row holds the props and the number of calls that one press should cause: an ordinary
  // button acts once, a loading or disabled one not at all.
  test.each<[AppButtonProps, number]>([
    [{}, 1],
    [{ loading: true }, 0],
    [{ enabled: false }, 0],
  ])('with %j a press runs the action %d times', async (props, times) => {
    const onPress = jest.fn();
    await renderUi(<AppButton title="Send" onPress={onPress} {...props} />);
    await fireEvent.press(screen.getByRole('button', { name: 'Send' }));
    expect(onPress).toHaveBeenCalledTimes(times);
  });

  // `{0}` marks where `titleInsert` goes, in a title or in children. Underlining the insert must
  // leave the name unchanged, and a title beats children when both are given.
  test.each<[AppButtonProps, string]>([
    [{ title: 'Get a {0} Account', titleInsert: 'Free' }, 'Get a Free Account'],
    [
      { title: 'Get a {0} Account', titleInsert: 'Free', underlineInsert: true },
      'Get a Free Account',
    ],
    [{ children: 'Pay {0}', titleInsert: '$10' }, 'Pay $10'],
    [{ title: 'Title', children: 'Children' }, 'Title'],
  ])('%j is labelled "%s"', async (props, name) => {
    // No default title is passed here, since it would hide the label of the row that has only
    // children.
    await renderUi(<AppButton {...props} />);
    expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  });

  // Most rows set flags that compete, to pin down which one wins: disabled beats primary, inverse
  // beats disabled, and an outline beats secondary. The colours are the fill, then the label.
  test.each<[AppButtonProps, string, string]>([
    [{ primary: true }, '#3B8ADE', '#FFFFFF'],
    [{ primary: true, enabled: false }, '#A6A6A6', '#FFFFFF'],
    [{ inverse: true, enabled: false }, '#F2F7FD', '#202020'],
    [{ borderButton: true, secondary: true }, '#FFFFFF00', '#111118'],
    [{ buttonGroup: { selected: false } }, '#FFFFFF00', '#111118'],
  ])('%j is filled %s and labelled %s', async (props, backgroundColor, color) => {
    await renderUi(<AppButton title="Send" {...props} />);
    // The surface is a list of layers, and `toHaveStyle` compares the flattened result, so only
    // the last fill counts.
    expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
    expect(screen.getByText('Send')).toHaveStyle({ color });
  });
});

test('the support link falls back to the help centre when the chat cannot open', async () => {
  const report = jest.fn();
  await renderUi(
    <LinkFailureContext value={report}>
      <SupportLink />
    </LinkFailureContext>,
  );
  // This has to come before the press, because the link calls the chat only when it is pressed.
  standIns.set({ failingCalls: ['supportChat.present'] });

  await fireEvent.press(screen.getByRole('link', { name: 'Contact Us' }));
  expect(report).toHaveBeenCalledTimes(1);
  // One inner array per call: the help centre was opened once, with its URL as the only argument.
  expect(standIns.callsTo('links.open')).toEqual([[AppConstants.AQ_SUPPORT_FAQ_URL]]);
});

test('the toolbar arrows focus a field or open a drop-down, and stop at the ends', async () => {
  const [focus, openDropdown, select] = [jest.fn(), jest.fn(), jest.fn()];
  // The first field is a ref and the second a function, so the two moves below exercise both forms
  // that a field can take.
  const arrowsAt = (index: number) => (
    <ToolbarArrows
      textInputRefs={[{ current: { focus } }, openDropdown]}
      selectedIndex={index}
      setSelectedIndex={select}
    />
  );

  await renderUi(arrowsAt(0));
  expect(screen.getByRole('button', { name: 'Previous field' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('button', { name: 'Next field' }));
  expect(openDropdown).toHaveBeenCalledTimes(1);

  // `select` is a mock that stores no position, so the press above leaves the index at 0.
  // Rendering again with 1 plays the part of the parent's state.
  await screen.rerender(arrowsAt(1));
  expect(screen.getByRole('button', { name: 'Next field' })).toBeDisabled();
  await fireEvent.press(screen.getByRole('button', { name: 'Previous field' }));
  expect(focus).toHaveBeenCalledTimes(1);
  // The arrows report the target's index: 0 + 1 = 1 for the first press, then 1 - 1 = 0.
  expect(select.mock.calls).toEqual([[1], [0]]);
});

test('BottomButton is an AppButton that stands taller', async () => {
  const onPress = jest.fn();
  await renderUi(<BottomButton title="Send" onPress={onPress} />);
  const button = screen.getByRole('button', { name: 'Send' });
  await fireEvent.press(button);

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(button).toHaveStyle({ minHeight: 58 });
});
