import { standIns } from '../stand-ins/handle';
import type { Device } from './types';

const randomHexDigit = () => Math.floor(Math.random() * 16).toString(16);

export const device: Device = {
  get os() {
    return standIns.get('os');
  },
  get systemName() {
    return standIns.get('os') === 'ios' ? 'iOS' : 'Android';
  },
  systemVersion: '18.0',
  name: 'Demo phone',
  modelId: 'Demo1,1',
  appVersion: '1.0.0',
  get buildNumber() {
    return standIns.get('buildNumber');
  },
  uniqueId: async () => 'demo-device',
  randomUuid: () => 'xxxxxxxx-xxxx-4xxx-8xxx-xxxxxxxxxxxx'.replace(/x/g, randomHexDigit),
};
