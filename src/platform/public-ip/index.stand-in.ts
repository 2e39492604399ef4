import { standIns } from '../stand-ins/handle';
import type { PublicIp } from './types';

export const publicIp: PublicIp = {
  async lookUp() {
    standIns.record('publicIp.lookUp');
    return '203.0.113.7';
  },
};
