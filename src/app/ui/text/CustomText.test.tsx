import { fireEvent, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { standIns } from '@/platform/stand-ins/handle';
import { renderUi } from '@/testing/renderUi';
import { CustomText, type CustomTextProps } from './CustomText';
import { LinkFailureContext } from './LinkFailureContext';

const link = 'https://example.com/terms';

test.each<[CustomTextProps, TextStyle]>([
  [{}, { fontSize: 14, lineHeight: 28, color: '#111118' }],
  [
    { small: true, defaultLineHeight: true },
    { fontSize: 12, lineHeight: 18 },
  ],
  [{ jumbo: true }, { fontSize: 55, lineHeight: 61, fontWeight: '700' }],
  [{ color: 'red', semilight: true }, { color: '#111118CC' }],
  [{ inverseColors: true, light: true }, { color: '#6D7982' }],
  [{ link }, { color: '#0084FF', textDecorationLine: 'underline' }],
  [
    { link, color: 'red' },
    { color: 'red', textDecorationLine: undefined },
  ],
  [{ textCenter: true, left: true }, { textAlign: 'left' }],
  [
    { italic: true, bold: true },
    { fontStyle: 'italic', fontWeight: '700' },
  ],
  [{ primary: true, style: { color: 'red' } }, { color: 'red' }],
])('%j is drawn as %j', async (props, style) => {
  await renderUi(<CustomText {...props}>Words</CustomText>);
  expect(screen.getByText('Words')).toHaveStyle(style);
});

test('a loading text is a bone, unless it runs inline', async () => {
  await renderUi(
    <>
      <CustomText loading>Balance</CustomText>
      <CustomText loading noContainer>
        Inline
      </CustomText>
    </>,
  );
  expect(screen.queryByText('Balance')).toBeNull();
  expect(screen.getByTestId('bone')).toBeOnTheScreen();
  expect(screen.getByText('Inline')).toBeOnTheScreen();
});

test('a link opens unless the text has its own action, and a failure to open is reported', async () => {
  const onPress = jest.fn();
  const report = jest.fn();
  standIns.set({ failingCalls: ['links.open'] });
  await renderUi(
    <LinkFailureContext value={report}>
      <CustomText link={link}>Terms</CustomText>
      <CustomText link={link} onPress={onPress}>
        Own action
      </CustomText>
    </LinkFailureContext>,
  );

  await fireEvent.press(screen.getByRole('link', { name: 'Own action' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(standIns.callsTo('links.open')).toEqual([]);

  await fireEvent.press(screen.getByRole('link', { name: 'Terms' }));
  expect(standIns.callsTo('links.open')).toEqual([[link]]);
  expect(report).toHaveBeenCalledWith(expect.any(Error));
});

test.each([
  ['test', true, 'balanceText'],
  ['deploy', true, 'unmask'],
  ['deploy', false, undefined],
])('in a %s build, with unmask %s, the test id is %s', async (ENV, unmask, testID) => {
  standIns.set({ settings: { ENV } });
  await renderUi(
    <CustomText testID="balanceText" unmask={unmask}>
      Words
    </CustomText>,
  );
  expect(screen.getByText('Words').props.testID).toBe(testID);
});
