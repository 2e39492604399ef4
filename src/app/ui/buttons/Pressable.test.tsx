import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CheckBox } from '@/app/ui/controls/CheckBox';
import { MonthGrid } from '@/app/ui/controls/date-picker/MonthGrid';
import { HtmlContent } from '@/app/ui/html/HtmlContent';
import { CustomText } from '@/app/ui/text/CustomText';
import { ignoreTapsInPlace } from '@/platform/double-tap';
import { standIns } from '@/platform/stand-ins/handle';
import { renderUi } from '@/testing/renderUi';
import { Pressable } from './Pressable';
import { Touchable } from './Touchable';

/** Each test taps long after its controls have come up. */
let start = performance.now();
beforeEach(() => (start += 60_000));

/** A finger's press, as a phone reports it. */
async function tap(name: string, ms: number, pageX = 100) {
  await new Promise((drawn) => setTimeout(drawn));
  const touch = { pageX, pageY: 700, timestamp: start + ms };
  const nativeEvent = { ...touch, changedTouches: [touch], touches: [] };
  const event = { nativeEvent, currentTarget: { measure() {} }, persist() {} };
  const control = screen.getByLabelText(name);
  await fireEvent(control, 'responderGrant', event);
  await fireEvent(control, 'responderRelease', event);
}

async function renderButtons() {
  const pressed: string[] = [];
  await renderUi(
    <>
      {['Continue', 'Invest', '1', '2'].map((name) => (
        <Pressable
          key={name}
          role="button"
          aria-label={name}
          series={/\d/.test(name) ? 'pad' : undefined}
          onPress={() => pressed.push(name)}
        />
      ))}
    </>,
  );
  return pressed;
}

test.each<[string, Parameters<typeof tap>[], string[]]>([
  [
    'a double tap',
    [
      ['Continue', 0],
      ['Invest', 300, 120],
    ],
    ['Continue'],
  ],
  [
    'a double tap on one control',
    [
      ['Continue', 0],
      ['Continue', 100],
    ],
    ['Continue'],
  ],
  [
    'a triple tap',
    [
      ['Continue', 0],
      ['Invest', 300],
      ['Invest', 600],
    ],
    ['Continue'],
  ],
  [
    'a later tap',
    [
      ['Continue', 0],
      ['Invest', 500],
    ],
    ['Continue', 'Invest'],
  ],
  [
    'a tap elsewhere',
    [
      ['Continue', 0],
      ['Invest', 100, 160],
    ],
    ['Continue', 'Invest'],
  ],
  [
    'a series',
    [
      ['1', 0],
      ['1', 100],
      ['2', 200, 110],
    ],
    ['1', '1', '2'],
  ],
  [
    'a double tap into a series',
    [
      ['Continue', 0],
      ['1', 100],
    ],
    ['Continue'],
  ],
])('%s', async (_, taps, expected) => {
  const pressed = await renderButtons();
  for (const each of taps) await tap(...each);
  expect(pressed).toEqual(expected);
});

function Steps({ onInvest }: { onInvest: () => void }) {
  const [isConfirming, setIsConfirming] = useState(false);
  return isConfirming ? (
    <Pressable key="2" aria-label="Invest" onPress={onInvest} />
  ) : (
    <Pressable key="1" aria-label="Continue" onPress={() => setIsConfirming(true)} />
  );
}

test('a second tap that comes late, just as the next control does, was not meant for it', async () => {
  const onInvest = jest.fn();
  await renderUi(<Steps onInvest={onInvest} />);
  const now = performance.now() - start;
  await tap('Continue', now - 1000, 300);
  await tap('Invest', now + 100, 300);
  expect(onInvest).not.toHaveBeenCalled();

  await tap('Invest', now + 5000, 300);
  expect(onInvest).toHaveBeenCalledTimes(1);
});

test('nor was one that comes just as the control has loaded, or something else was shown', async () => {
  const clock = jest.spyOn(performance, 'now');
  const setClock = (ms: number) => clock.mockReturnValue(start + ms);
  const onInvest = jest.fn();
  setClock(0);
  await renderUi(<Touchable busy aria-label="Invest" onPress={onInvest} />);
  await tap('Invest', 1000);
  setClock(2000);
  await screen.rerender(<Touchable aria-label="Invest" onPress={onInvest} />);
  await tap('Invest', 2300);

  setClock(4000);
  ignoreTapsInPlace(1500);
  await tap('Invest', 5400);
  expect(onInvest).not.toHaveBeenCalled();

  await tap('Invest', 6000);
  expect(onInvest).toHaveBeenCalledTimes(1);
  clock.mockRestore();
});

function Box({ name }: { name: string }) {
  const [isChecked, setIsChecked] = useState(false);
  return (
    <CheckBox aria-label={name} isChecked={isChecked} onPress={() => setIsChecked(!isChecked)} />
  );
}

test('neighbouring boxes are ticked in one go, and a double tap unticks none', async () => {
  await renderUi(<>{[<Box key="a" name="Terms" />, <Box key="b" name="Circular" />]}</>);
  await tap('Terms', 0);
  await tap('Circular', 200, 110);
  await tap('Circular', 300, 110);
  for (const box of screen.getAllByRole('checkbox')) expect(box).toBeChecked();
});

test('a day can be corrected to its neighbour at once', async () => {
  const onSelect = jest.fn();
  const month = new Date(2027, 1, 1);
  await renderUi(
    <MonthGrid {...{ month, onSelect }} selected={undefined} isOffered={() => true} />,
  );
  await tap('Monday, February 8, 2027', 0);
  await tap('Tuesday, February 9, 2027', 200, 137);
  expect(onSelect).toHaveBeenLastCalledWith(new Date(2027, 1, 9));
});

test.each([
  ["TalkBack and Android's keyboard", 'click'],
  ['VoiceOver', 'accessibilityTap'],
])('%s can press twice straight after a tap', async (_, eventName) => {
  const pressed = await renderButtons();
  const activate = () =>
    fireEvent(screen.getByRole('button', { name: 'Invest' }), eventName, { nativeEvent: {} });

  await tap('Continue', 0);
  await activate();
  await activate();
  expect(pressed).toEqual(['Continue', 'Invest', 'Invest']);
});

test.each([
  [
    'a text',
    <CustomText key="text" link="https://example.com/terms">
      Terms
    </CustomText>,
  ],
  ['HTML', <HtmlContent key="html" html='<a href="https://example.com/terms">Terms</a>' />],
])('a double tap opens a link in %s once', async (_, link) => {
  await renderUi(link);
  for (const timestamp of [start, start + 200]) {
    const nativeEvent = { changedTouches: [{ pageX: 100, pageY: 700, timestamp }] };
    await fireEvent.press(screen.getByText('Terms'), { nativeEvent });
  }
  expect(standIns.callsTo('links.open')).toHaveLength(1);
});
