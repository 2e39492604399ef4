import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { useHardwareBack } from '@/app/ui/header/useHardwareBack';
import { standIns } from '@/platform/stand-ins/handle';
import { announcements } from '@/testing/announcements';
import { renderUi } from '@/testing/renderUi';
import { useLoadingVeil } from './useLoadingVeil';
import { useOverlay } from './useOverlay';

const GENERIC_ERROR = 'It appears there was an error.';
const drawCaller = jest.fn<void, [ReturnType<typeof useOverlay>]>();

function Caller() {
  const overlay = useOverlay();
  useEffect(() => drawCaller(overlay));
  return null;
}

async function renderOverlay() {
  drawCaller.mockClear();
  await renderUi(<Caller />);
  const [overlay] = drawCaller.mock.lastCall ?? [];
  if (!overlay) throw new Error('The caller was not drawn');
  return overlay;
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressBackKey = () => act(async () => standIns.emit('backKey', undefined));
const shows = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

describe('snackbars', () => {
  test('show one at a time, each for its own duration, without redrawing the caller', async () => {
    const { enqueueSnackbar } = await renderOverlay();
    const onDismiss = jest.fn();
    await act(() => {
      enqueueSnackbar({ type: 'success', body: 'Saved', onDismiss });
      enqueueSnackbar({ body: new Error('Declined'), duration: 2000 });
    });

    await wait(6999);
    expect(['Success', 'Saved', 'Declined'].map(shows)).toEqual([true, true, false]);
    await wait(1);
    expect(onDismiss).toHaveBeenCalledTimes(1);
    await wait(1999);
    expect(['Saved', 'Error', 'Declined'].map(shows)).toEqual([false, true, true]);
    await wait(1);
    expect(screen.queryByTestId('snackbar')).toBeNull();
    expect(drawCaller).toHaveBeenCalledTimes(1);
  });

  test('the generic error offers support and holds the queue until it is closed', async () => {
    const { enqueueSnackbar } = await renderOverlay();
    await act(() => [enqueueSnackbar(), enqueueSnackbar({ body: 'Next' })]);

    await wait(60_000);
    expect([GENERIC_ERROR, 'Contact Support', 'Next'].map(shows)).toEqual([true, true, false]);
    await press('Dismiss message');
    expect([GENERIC_ERROR, 'Contact Support', 'Next'].map(shows)).toEqual([false, false, true]);
  });

  test('a repeat within 500 ms is dropped, and removal by id skips onDismiss', async () => {
    const { enqueueSnackbar, removeSnackbarById } = await renderOverlay();
    const onDismiss = jest.fn();
    const ids: string[] = [];
    const enqueue = () => act(() => ids.push(enqueueSnackbar({ body: 'Offline', onDismiss })));

    await enqueue();
    await wait(499);
    await enqueue();
    await wait(1);
    await enqueue();
    expect(ids.map(Boolean)).toEqual([true, false, true]);

    await act(() => ids.forEach(removeSnackbarById));
    expect(shows('Offline')).toBe(false);
    expect(onDismiss).not.toHaveBeenCalled();
  });
});

describe('the modal', () => {
  test('is said once, as it opens', async () => {
    const { openModal } = await renderOverlay();
    await act(() => openModal({ title: 'Oops', message: 'Wrong amount' }));

    expect(announcements()).toEqual(['Oops. Wrong amount']);
  });

  test('takes the back key as a press on its backdrop', async () => {
    const { openModal } = await renderOverlay();
    const onBackdropPress = jest.fn();
    await act(() => openModal({ message: 'Sign out?', onBackdropPress }));

    await pressBackKey();
    expect(onBackdropPress).toHaveBeenCalledTimes(1);
    expect(shows('Sign out?')).toBe(false);
  });

  test.each([
    ['closes', { noClose: false }],
    ['without a close mark stays', { noClose: true }],
  ])('%s at the back key, which never reaches the screen', async (_, { noClose }) => {
    const onBack = jest.fn();
    function Screen() {
      useHardwareBack(onBack);
      return null;
    }
    const { openModal, closeModal } = await renderOverlay();
    await act(() => openModal({ message: 'Sign out?', noClose }));
    // A screen that arrives under an open modal is the first to hear the key.
    await screen.rerender(<Screen />);

    await pressBackKey();
    expect(onBack).not.toHaveBeenCalled();
    expect(shows('Sign out?')).toBe(noClose);

    await act(closeModal);
    await pressBackKey();
    expect(onBack).toHaveBeenCalledTimes(1);
  });

  test('ignores further presses while a handler runs, and closes when it is done', async () => {
    const { openModal } = await renderOverlay();
    const request = Promise.withResolvers<void>();
    const onPress = jest.fn(() => request.promise);
    const onLeftButtonPress = jest.fn();
    await act(() => openModal({ title: 'Unlink?', buttonText: 'Yes', onPress, onLeftButtonPress }));

    for (const name of ['Yes', 'Yes', 'Cancel', 'Close']) await press(name);
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(onLeftButtonPress).not.toHaveBeenCalled();
    expect(shows('Unlink?')).toBe(true);

    await act(async () => request.resolve());
    expect(shows('Unlink?')).toBe(false);
  });

  test('keeps a modal that a handler opened, and runs no handler of the one replaced', async () => {
    const { openModal } = await renderOverlay();
    const onClose = jest.fn();
    const onPress = () => openModal({ message: 'That failed' });
    await act(() => openModal({ buttonText: 'Yes', onPress, onClose }));

    await press('Yes');
    expect(shows('That failed')).toBe(true);
    await fireEvent.press(screen.getByTestId('modalBackdrop', { includeHiddenElements: true }));
    expect(shows('That failed')).toBe(false);
    expect(onClose).not.toHaveBeenCalled();
  });

  test('has a left button only when asked, and its own handler leaves the modal open', async () => {
    const { openModal } = await renderOverlay();
    await act(() => openModal({ message: 'Leave?', leftButtonText: 'Stay' }));
    expect(shows('Stay')).toBe(false);

    await act(() => openModal({ message: 'Leave?', onLeftButtonPress: jest.fn() }));
    await press('Cancel');
    expect(shows('Leave?')).toBe(true);

    await act(() => openModal({ message: 'Leave?', showLeftButton: true }));
    await press('Cancel');
    expect(shows('Leave?')).toBe(false);
  });
});

describe('the bottom sheet', () => {
  const control = { expand: jest.fn(), close: jest.fn() };

  function Sheet() {
    const { bottomSheetRef } = useOverlay();
    useImperativeHandle(bottomSheetRef, () => control);
    return <Text>Sheet</Text>;
  }

  beforeEach(() => jest.clearAllMocks());

  test.each([
    ['ios', 600],
    ['android', 1000],
  ] as const)('on %s opens after %d ms, and leaves 300 ms after closing', async (os, delay) => {
    standIns.set({ os });
    const { expandBottomSheet, collapseBottomSheet } = await renderOverlay();
    await act(() => expandBottomSheet(<Sheet />));
    await wait(delay - 1);
    expect(control.expand).not.toHaveBeenCalled();
    await wait(1);
    expect(control.expand).toHaveBeenCalledTimes(1);

    await act(collapseBottomSheet);
    expect(control.close).toHaveBeenCalledTimes(1);
    await wait(299);
    expect(shows('Sheet')).toBe(true);
    await wait(1);
    expect(shows('Sheet')).toBe(false);
  });

  test('is not cleared by the collapse that came just before it', async () => {
    const { expandBottomSheet, collapseBottomSheet } = await renderOverlay();
    await act(collapseBottomSheet);
    await act(() => expandBottomSheet(<Sheet />));
    await wait(1000);
    expect(shows('Sheet')).toBe(true);
  });
});

describe('the loading veil', () => {
  const isVeiled = () => screen.queryByTestId('loadingVeil') !== null;

  function Work({ active }: { active: boolean }) {
    useLoadingVeil(active);
    return null;
  }

  test('stays while any owner is busy, and goes with the last of them', async () => {
    await renderUi(<>{[<Work key="a" active />, <Work key="b" active />]}</>);
    await screen.rerender(<>{[<Work key="a" active={false} />, <Work key="b" active />]}</>);
    expect(isVeiled()).toBe(true);
    await screen.rerender(<>{[<Work key="a" active={false} />]}</>);
    expect(isVeiled()).toBe(false);
  });

  test('goes at a reset, with the modal and the sheet, while a snackbar stays', async () => {
    const overlay = await renderOverlay();
    await act(() => {
      overlay.setLoading(true);
      overlay.openModal({ message: 'Modal' });
      overlay.expandBottomSheet(<Text>Sheet</Text>);
      overlay.enqueueSnackbar({ body: 'Signed out' });
    });
    expect(isVeiled()).toBe(true);

    await act(overlay.resetOverlay);
    expect(isVeiled()).toBe(false);
    expect(['Modal', 'Sheet', 'Signed out'].map(shows)).toEqual([false, false, true]);
  });
});
