import type { NavigationContainerRef } from '@react-navigation/native';

export interface ObservabilityConfiguration {
  clientToken: string;
  environment: string;
  applicationId: string;
  site?: string;
  reportsNativeCrashes?: boolean;
  /** The domains whose requests are traced. */
  firstPartyHosts?: string[];
}

/** Only `start` and `enableSessionReplay` can fail their caller. */
export interface Observability {
  start(configuration: ObservabilityConfiguration): Promise<void>;
  /** Records every session from now on, with every text masked that is not inside `Unmasked`. */
  enableSessionReplay(): Promise<void>;
  /** Reports each screen by its name. Route params are never sent. */
  trackNavigation<Routes extends object>(container: NavigationContainerRef<Routes>): void;
  addAction(name: string, attributes?: object): void;
  setUser(user: { id: string; name: string; email: string }): void;
  clearUser(): void;
}
