import { standIns } from '../stand-ins/handle';
import type { AntiAbuse } from './types';

// The local backend takes each token once, and outlives a reload of the page.
const run = Math.random().toString(36).slice(2);
let issued = 0;

export const antiAbuse: AntiAbuse = {
  start: async (siteKey) => standIns.record('antiAbuse.start', siteKey),
  async execute(action) {
    standIns.record('antiAbuse.execute', action);
    issued += 1;
    return `stand-in-${action}-${run}-${issued}`;
  },
};
