import type { Fingerprint } from './types';

interface Seon {
  setSessionId(id: string): unknown;
  getFingerprintBase64(): Promise<string>;
}

// The SDK is an optional install, and Metro treats a `require` inside `try` as optional.
function loadSeon() {
  try {
    // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import cannot be optional
    const sdk: { default: Seon } = require('@seontechnologies/seon-react-native-mobile-wrapper');
    return sdk.default;
  } catch {
    return undefined;
  }
}

export const fingerprint: Fingerprint = {
  async obtain(sessionId) {
    const seon = loadSeon();
    if (!seon) return null;
    await seon.setSessionId(sessionId);
    return seon.getFingerprintBase64();
  },
};
