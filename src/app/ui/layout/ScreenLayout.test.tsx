import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { renderUi } from '@/testing/renderUi';
import { Block } from './Block';
import { ScreenLayout } from './ScreenLayout';

const button = (name: string) => screen.queryByRole('button', { name });
const showKeyboard = (screenY = 500) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY } }));
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

afterEach(hideKeyboard);

test('a busy screen swallows presses on everything but its header', async () => {
  const pressed: string[] = [];
  const form = (loading: boolean) => (
    <ScreenLayout
      loading={loading}
      lockBottomButton
      headerLeftComponent={<BackButton doNotGoBack onPress={() => pressed.push('Back')} />}
      pinnedBottomComponent={<AppButton title="Pinned" onPress={() => pressed.push('Pinned')} />}
      toolbarButton={<ToolbarButton title="Toolbar" onPress={() => pressed.push('Toolbar')} />}
    >
      <Block aria-label="Row" onPress={() => pressed.push('Row')} />
    </ScreenLayout>
  );
  const names = ['Back', 'Row', 'Pinned', 'Toolbar'];
  async function pressAll() {
    for (const name of names) await fireEvent.press(screen.getByRole('button', { name }));
    return pressed.splice(0);
  }

  await renderUi(form(true));
  await showKeyboard();
  expect(await pressAll()).toEqual(['Back']);

  await screen.rerender(form(false));
  expect(await pressAll()).toEqual(names);
});

test('the toolbar button replaces the pinned one while the keyboard is up', async () => {
  await renderUi(
    <ScreenLayout
      pinnedBottomComponent={<AppButton title="Pinned" />}
      toolbarButton={<ToolbarButton title="Toolbar" onPress={jest.fn()} />}
    />,
  );
  await showKeyboard();
  expect(button('Toolbar')).toBeOnTheScreen();
  expect(button('Pinned')).toBeNull();

  await hideKeyboard();
  expect(button('Toolbar')).toBeNull();
  expect(button('Pinned')).toBeOnTheScreen();
});

test('every pinned button gives way where there is no room for it over the keyboard', async () => {
  await renderUi(
    <ScreenLayout
      lockBottomButton
      pinnedBottomComponent={<AppButton title="Pinned" />}
      toolbarButton={<ToolbarButton title="Toolbar" onPress={jest.fn()} />}
    />,
  );
  await showKeyboard();
  expect(button('Pinned')).toBeOnTheScreen();

  await showKeyboard(200);
  expect(button('Pinned')).toBeNull();
  expect(button('Toolbar')).toBeOnTheScreen();

  await screen.rerender(<ScreenLayout pinnedBottomComponent={<AppButton title="Pinned" />} />);
  expect(button('Pinned')).toBeNull();
});

test('a screen makes room for a keyboard that was up before it appeared', async () => {
  await showKeyboard();
  await renderUi(<ScreenLayout testID="screen" />);
  const frame = screen.getByTestId('screen');

  await fireEvent(frame, 'layout', { nativeEvent: { layout: { height: 800 } } });
  expect(frame).toHaveStyle({ paddingBottom: 300 });

  await hideKeyboard();
  expect(frame).toHaveStyle({ paddingBottom: 0 });
});

test.each(['resolve', 'reject'] as const)(
  'the refresh indicator stays until the callback settles (%s)',
  async (outcome) => {
    const request = Promise.withResolvers<void>();
    await renderUi(<ScreenLayout refreshCallback={() => request.promise} />);
    const control = (): { refreshing: boolean; onRefresh: () => void } =>
      screen.getByTestId('screenScrollView').props.refreshControl.props;

    await act(() => control().onRefresh());
    expect(control().refreshing).toBe(true);
    await act(async () => request[outcome]());
    expect(control().refreshing).toBe(false);
  },
);

test('a block spaces in steps of 8, and its style wins over a flag', async () => {
  await renderUi(
    <Block testID="block" container row mt2 py3 mb1={false} style={{ marginTop: 5 }} />,
  );
  expect(screen.getByTestId('block')).toHaveStyle({
    flexDirection: 'row',
    marginTop: 5,
    marginBottom: undefined,
    paddingVertical: 24,
    paddingHorizontal: 16,
  });
});
