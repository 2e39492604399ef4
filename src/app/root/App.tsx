import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ApiClientWrapper } from '@/app/frame/client/ApiClientWrapper';
import { RequestDateProvider } from '@/app/frame/client/RequestDateProvider';
import { SignUpProvider } from '@/app/frame/drafts/SignUpProvider';
import { LinkFailureReporter } from '@/app/frame/errors/LinkFailureReporter';
import { FeatureFlagProvider } from '@/app/frame/flags/FeatureFlagProvider';
import { useBackend } from '@/app/frame/hosts/useBackend';
import { NavigationProvider } from '@/app/frame/navigation/NavigationProvider';
import { AuthProvider } from '@/app/frame/session/AuthProvider';
import { BiometricsProvider } from '@/app/sign-in/biometrics/BiometricsProvider';
import { BeneathOverlay } from '@/app/ui/overlay/BeneathOverlay';
import { OverlayLayer } from '@/app/ui/overlay/OverlayLayer';
import { OverlayLayerProvider } from '@/app/ui/overlay/OverlayLayerProvider';
import { lightTheme } from '@/app/ui/theme/lightTheme';
import { ThemeProvider } from '@/app/ui/theme/ThemeProvider';
import { useAppFonts } from '@/app/ui/theme/useAppFonts';
import { watchTouch } from '@/platform/double-tap';
import { RenderErrorBoundary } from '@/platform/render-errors';
import { StandInDialogs } from '@/platform/stand-ins/dialogs';
import { AppNavigationContainer } from './navigation/AppNavigationContainer';
import { Router } from './Router';
import { DataDogWrapper } from './services/DataDogWrapper';
import { OneSignalSetup } from './services/OneSignalSetup';
import { useErrorReporting } from './services/useErrorReporting';

/** Each provider reads those outside it, so their order is fixed. */
export function App() {
  const backend = useBackend();
  const hasBackend = Boolean(backend.url && backend.token);
  const hasFonts = useAppFonts();
  useErrorReporting(backend.host);

  return (
    <InterfaceProviders>
      <FeatureFlagProvider>
        <DataDogWrapper>
          <SessionProviders {...backend} hasBackend={hasBackend}>
            <OneSignalSetup host={backend.host} />
            <AppNavigationContainer>
              <LinkFailureReporter>
                <BiometricsProvider>
                  <StatusBar style="dark" />
                  <OverlayLayer />
                  <BeneathOverlay>
                    <Router loading={!hasBackend || !hasFonts} />
                  </BeneathOverlay>
                </BiometricsProvider>
              </LinkFailureReporter>
            </AppNavigationContainer>
          </SessionProviders>
        </DataDogWrapper>
      </FeatureFlagProvider>
    </InterfaceProviders>
  );
}

/** These stand outside the session, because signing out clears the overlay. */
function InterfaceProviders({ children }: { children: ReactNode }) {
  return (
    <RenderErrorBoundary>
      <GestureHandlerRootView onStartShouldSetResponderCapture={watchTouch}>
        <SafeAreaProvider>
          <ThemeProvider theme={lightTheme}>
            <OverlayLayerProvider>{children}</OverlayLayerProvider>
          </ThemeProvider>
        </SafeAreaProvider>
        <StandInDialogs />
      </GestureHandlerRootView>
    </RenderErrorBoundary>
  );
}

interface SessionProvidersProps extends ReturnType<typeof useBackend> {
  hasBackend: boolean;
  children: ReactNode;
}

function SessionProviders({ url, token, children, ...backend }: SessionProvidersProps) {
  const [consumerJwt, setConsumerJwt] = useState<string | null>(null);
  const [userJwt, setUserJwt] = useState<string | null>(null);

  return (
    <RequestDateProvider>
      <ApiClientWrapper userJwt={userJwt} consumerJwt={consumerJwt} token={token} url={url}>
        <NavigationProvider>
          <SignUpProvider>
            <AuthProvider
              {...backend}
              consumerJwt={consumerJwt}
              setConsumerJwt={setConsumerJwt}
              userJwt={userJwt}
              setUserJwt={setUserJwt}
            >
              {children}
            </AuthProvider>
          </SignUpProvider>
        </NavigationProvider>
      </ApiClientWrapper>
    </RequestDateProvider>
  );
}
