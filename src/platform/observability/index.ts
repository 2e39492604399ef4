import {
  CoreConfiguration,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  RumActionType,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import {
  SessionReplay,
  SessionReplayView,
  TextAndInputPrivacyLevel,
} from '@datadog/mobile-react-native-session-replay';
import { DdRumReactNavigationTracking } from '@datadog/mobile-react-navigation';
import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import { stripSecrets, stripSecretsFromText } from '../error-reporting/stripSecrets';
import type { Observability } from './types';

let started: Promise<void> | undefined;

/** The SDK drops what it is told before it has started. */
function onceStarted(call: () => unknown) {
  started?.then(call).catch((failure: unknown) => console.warn('Datadog call failed', failure));
}

/** React Native's own handler ends the app, and the native crash report repeats what it was given. */
function stripUncaughtErrors() {
  const previousHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    let subject: unknown = error;
    try {
      subject = stripSecrets(error).subject;
    } catch {
      // An error that cannot be read must still end the app.
    }
    previousHandler(subject, isFatal);
  });
}

export const observability: Observability = {
  start({ clientToken, environment, applicationId, site, reportsNativeCrashes, firstPartyHosts }) {
    if (started) return started;

    stripUncaughtErrors();
    started = DdSdkReactNative.initialize(
      new CoreConfiguration(clientToken, environment, TrackingConsent.GRANTED, {
        ...(site && { site }),
        rumConfiguration: {
          applicationId,
          trackInteractions: true,
          // A control's name may hold a birth date, a bank account or the digit of an amount.
          useAccessibilityLabel: false,
          trackResources: true,
          trackErrors: true,
          nativeCrashReportEnabled: reportsNativeCrashes ?? false,
          firstPartyHosts: (firstPartyHosts ?? []).map((match) => ({
            match,
            propagatorTypes: [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT],
          })),
          // Upload and geocoding addresses carry their credential in the query. A request that got
          // no answer does not tell its address here, so it is dropped too.
          resourceEventMapper(event) {
            const address = event.resourceContext?.responseURL;
            return address && !address.includes('?') ? event : null;
          },
          errorEventMapper: (event) => ({
            ...event,
            message: stripSecretsFromText(event.message),
            stacktrace: stripSecretsFromText(event.stacktrace),
            // It holds a second copy of an uncaught error.
            context: stripSecrets('', event.context).details ?? {},
          }),
        },
      }),
    );
    return started;
  },
  async enableSessionReplay() {
    if (!started) return;
    await started;
    await SessionReplay.enable({
      replaySampleRate: 100,
      textAndInputPrivacyLevel: TextAndInputPrivacyLevel.MASK_ALL,
    });
  },
  trackNavigation: (container) =>
    onceStarted(() => DdRumReactNavigationTracking.startTrackingViews(container)),
  addAction: (name, attributes) =>
    onceStarted(() => DdRum.addAction(RumActionType.CUSTOM, name, attributes)),
  setUser: (user) => onceStarted(() => DdSdkReactNative.setUserInfo(user)),
  clearUser: () => onceStarted(() => DdSdkReactNative.clearUserInfo()),
};

/** A view whose content session replay may show as it is. */
export const Unmasked: ComponentType<ViewProps> = SessionReplayView.MaskNone;

/** A view whose content session replay never records. */
export const Hidden: ComponentType<ViewProps> = SessionReplayView.Hide;
