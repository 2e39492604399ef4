import { standIns } from '../stand-ins/handle';
import type { Fingerprint } from './types';

export const fingerprint: Fingerprint = {
  async obtain(sessionId) {
    standIns.record('fingerprint.obtain', sessionId);
    return btoa(`stand-in ${sessionId}`);
  },
};
