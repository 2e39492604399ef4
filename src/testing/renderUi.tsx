import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { OverlayLayer } from '@/app/ui/overlay/OverlayLayer';
import { OverlayLayerProvider } from '@/app/ui/overlay/OverlayLayerProvider';
import { lightTheme } from '@/app/ui/theme/lightTheme';
import { ThemeProvider } from '@/app/ui/theme/ThemeProvider';
import { StandInDialogs } from '@/platform/stand-ins/dialogs';

const Stack = createStackNavigator();

function Providers({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView>
      <ThemeProvider theme={lightTheme}>
        <OverlayLayerProvider>
          <NavigationContainer>
            <OverlayLayer />
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Example">{() => children}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </OverlayLayerProvider>
      </ThemeProvider>
      <StandInDialogs />
    </GestureHandlerRootView>
  );
}

/** Draws a piece of the interface on a screen of its own, with the theme and the overlay. */
export const renderUi = (element: ReactElement) => render(element, { wrapper: Providers });
