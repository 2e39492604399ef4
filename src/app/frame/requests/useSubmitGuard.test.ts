import { act, renderHook } from '@testing-library/react-native';
import { TransportError } from '@/app/frame/client/TransportError';
import { OverlayLayerProvider } from '@/app/ui/overlay/OverlayLayerProvider';
import { isSecondTap } from '@/platform/double-tap';
import { RequestFailure } from './RequestFailure';
import { useSubmitGuard } from './useSubmitGuard';

const wrapper = OverlayLayerProvider;
const succeed = async () => undefined;
const fail = () => Promise.reject(new RequestFailure('refused', { text: 'No.' }));

test.each([
  ['a success', false, succeed, succeed, 1],
  ['a success whose sequel fails', false, succeed, fail, 1],
  ['a failure', false, fail, succeed, 2],
  ['a repeatable success', true, succeed, succeed, 2],
])('a double press and a later one, after %s', async (_, repeatable, request, onSuccess, sends) => {
  const { result } = await renderHook(() => useSubmitGuard({ repeatable }), { wrapper });
  const send = jest.fn(request);
  const press = () => result.current.submit(send, { onSuccess });

  await act(() => Promise.all([press(), press()]));
  expect(send).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ busy: false, locked: sends === 1 });

  await act(press);
  expect(send).toHaveBeenCalledTimes(sends);
});

test('after a sign-out, nobody is told that the request failed', async () => {
  const { result } = await renderHook(() => useSubmitGuard(), { wrapper });
  const onFailure = jest.fn();
  const cause = new TransportError('abandoned');

  await act(() =>
    result.current.submit(() => Promise.reject(new RequestFailure('transport', { cause })), {
      onFailure,
    }),
  );
  expect(onFailure).not.toHaveBeenCalled();
});

test('whoever presses on when an order may have gone through does not place another', async () => {
  const { result } = await renderHook(() => useSubmitGuard({ isOrder: true }), { wrapper });
  const now = performance.now();
  const isIgnored = (ms: number) =>
    isSecondTap({ nativeEvent: { changedTouches: [{ pageX: 0, pageY: 0, timestamp: now + ms }] } });
  isIgnored(-5000);

  const cause = new TransportError('connection');
  await act(() =>
    result.current.submit(() => Promise.reject(new RequestFailure('transport', { cause }))),
  );
  expect([isIgnored(1000), isIgnored(1800), isIgnored(60_000)]).toEqual([true, true, false]);
});
