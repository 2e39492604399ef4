import type { StandInCall, StandInHandle, StandInState } from './types';

const initialState: StandInState = {
  settings: {},
  failingCalls: [],
  os: 'ios',
  buildNumber: '100',
  initialLink: null,
  flags: {},
  minimumBuildNumber: 0,
  pushPermission: 'undecided',
  biometricSensor: 'FaceID',
};

let state: StandInState = { ...initialState, ...globalThis.standInPresets };
const calls: StandInCall[] = [];
const resets: (() => void)[] = [];
const listeners = new Map<string, Set<(value: never) => void>>();

function listen(topic: string, listener: (value: never) => void) {
  const others = listeners.get(topic) ?? new Set();
  listeners.set(topic, others.add(listener));
  return () => void others.delete(listener);
}

function notify(topic: string, value?: unknown) {
  // `on` and `emit` agree on each topic's type, which the map cannot express.
  for (const listener of [...(listeners.get(topic) ?? [])]) listener(value as never);
}

/** The one door through which tests steer and observe the stand-ins. Never in a release bundle. */
export const standIns: StandInHandle = {
  get: (key) => state[key],
  set(changes) {
    state = { ...state, ...changes };
    for (const key of Object.keys(changes)) notify(`state:${key}`);
  },
  watch: (key, listener) => listen(`state:${key}`, listener),
  on: listen,
  emit: notify,
  record(name, ...args) {
    calls.push({ name, args });
    if (state.failingCalls.includes(name)) throw new Error(`${name} failed`);
  },
  calls,
  callsTo: (name) => calls.filter((call) => call.name === name).map((call) => call.args),
  navigation: undefined,
  onReset: (forget) => void resets.push(forget),
  reset() {
    state = initialState;
    calls.length = 0;
    for (const forget of resets) forget();
  },
};

globalThis.standIns = standIns;
