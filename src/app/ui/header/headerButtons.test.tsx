import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { OverlayLayerProvider } from '@/app/ui/overlay/OverlayLayerProvider';
import { ThemeProvider } from '@/app/ui/theme/ThemeProvider';
import { standIns } from '@/platform/stand-ins/handle';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';

type Routes = Record<'First' | 'Second' | 'Third', undefined>;
const Stack = createStackNavigator<Routes>();
const navigation = createNavigationContainerRef<Routes>();

const pressBackKey = () => act(() => standIns.emit('backKey', undefined));
/** What the navigator does at the end of iOS's swipe. */
const swipeBack = (screens = 1) => act(() => navigation.dispatch(StackActions.pop(screens)));
const currentScreen = () => navigation.getCurrentRoute()?.name;

/** Opens three screens, one over another. */
async function renderStack(second: ReactNode, third: ReactNode) {
  await render(
    <ThemeProvider>
      <OverlayLayerProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="First">{() => null}</Stack.Screen>
            <Stack.Screen name="Second">{() => second}</Stack.Screen>
            <Stack.Screen name="Third">{() => third}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </OverlayLayerProvider>
    </ThemeProvider>,
  );
  await act(() => navigation.dispatch(StackActions.push('Second')));
  await act(() => navigation.dispatch(StackActions.push('Third')));
}

test('the back key reaches a back button only while its screen has the focus', async () => {
  const onPress = jest.fn();
  await renderStack(<BackButton onPress={onPress} />, null);

  await pressBackKey();
  expect(onPress).not.toHaveBeenCalled();

  await act(() => navigation.goBack());
  await pressBackKey();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(currentScreen()).toBe('First');

  await pressBackKey();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test.each([
  ['a tap', () => fireEvent.press(screen.getByRole('button', { name: 'Back' }))],
  ['the back key', pressBackKey],
  ['a swipe', swipeBack],
])('%s runs the action once, and goes back', async (_, goBack) => {
  const onPress = jest.fn();
  await renderStack(null, <BackButton onPress={onPress} />);

  await goBack();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(currentScreen()).toBe('Second');
});

test('a covered screen that is swiped away with the one above it runs no action', async () => {
  const onPress = jest.fn();
  await renderStack(<BackButton onPress={onPress} />, null);

  await swipeBack(2);
  expect(currentScreen()).toBe('First');
  expect(onPress).not.toHaveBeenCalled();
});

test('doNotGoBack keeps the screen, for a tap and for the back key', async () => {
  const onPress = jest.fn();
  await renderStack(null, <BackButton doNotGoBack onPress={onPress} />);

  await fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await pressBackKey();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(currentScreen()).toBe('Third');
});

test.each([
  ['no action', undefined, 'First'],
  ['an action', () => undefined, 'Third'],
])('a close button with %s', async (_, onPress, destination) => {
  await renderStack(null, <CloseButton onPress={onPress} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(currentScreen()).toBe(destination);
});
