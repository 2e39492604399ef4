/** What a test can decide about the device and the outside services. */
export interface StandInState {
  /** Build settings to override. Some are read once, so set them before the app starts. */
  settings: Record<string, string>;
  /** Names of recorded calls ("links.open") that fail instead of succeeding. */
  failingCalls: string[];
  os: 'ios' | 'android';
  buildNumber: string;
  /** The link that launched the app. */
  initialLink: string | null;
  flags: Record<string, boolean | number | string>;
  minimumBuildNumber: number;
  pushPermission: 'granted' | 'denied' | 'undecided';
  biometricSensor: 'TouchID' | 'FaceID' | 'Biometrics' | null;
}

/** What a test can make happen, with the value that each event carries. */
export interface StandInEvents {
  link: string;
  appState: 'active' | 'background';
  backKey: undefined;
  /** The link that the tapped notification carries. */
  pushTap: string;
}

export interface StandInCall {
  name: string;
  args: unknown[];
}

export interface StandInNavigation {
  open(name: string, params?: object): void;
  currentRoute(): string | undefined;
  goBack(): void;
  /** Every navigator's routes, with their params. */
  rootState(): object | undefined;
}

export interface StandInHandle {
  get<Key extends keyof StandInState>(key: Key): StandInState[Key];
  set(changes: Partial<StandInState>): void;
  /** Calls the listener after each `set` of the key. Returns the way to stop. */
  watch(key: keyof StandInState, listener: () => void): () => void;
  on<Name extends keyof StandInEvents>(
    name: Name,
    listener: (value: StandInEvents[Name]) => void,
  ): () => void;
  emit<Name extends keyof StandInEvents>(name: Name, value: StandInEvents[Name]): void;
  /** Notes a call, and throws if a test listed it in `failingCalls`. */
  record(name: string, ...args: unknown[]): void;
  readonly calls: StandInCall[];
  /** The arguments of each recorded call of that name, oldest first. */
  callsTo(name: string): unknown[][];
  navigation: StandInNavigation | undefined;
  /** Registers how a stand-in forgets what it holds beyond the shared state. */
  onReset(forget: () => void): void;
  reset(): void;
}

declare global {
  var standIns: StandInHandle;
  /** Set by a browser test before the app's code runs. */
  var standInPresets: Partial<StandInState> | undefined;
}
