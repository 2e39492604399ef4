import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as DeviceInfo from 'expo-device';
import { Platform } from 'react-native';
import type { Device } from './types';

const isIos = Platform.OS === 'ios';

export const device: Device = {
  os: isIos ? 'ios' : 'android',
  systemName: isIos ? 'iOS' : 'Android',
  systemVersion: DeviceInfo.osVersion ?? '',
  name: DeviceInfo.deviceName ?? '',
  modelId: DeviceInfo.modelId ?? DeviceInfo.modelName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  uniqueId: async () =>
    isIos ? ((await Application.getIosIdForVendorAsync()) ?? '') : Application.getAndroidId(),
  randomUuid: randomUUID,
};
