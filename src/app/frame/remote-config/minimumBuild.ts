import { device } from '@/platform/device';

function fieldOf(record: unknown, name: string): unknown {
  return typeof record === 'object' && record !== null ? Reflect.get(record, name) : undefined;
}

/** 0, which blocks no build, unless the remote record names a number. */
export function readMinimumBuildNumber(record: unknown) {
  return Number(['version', 'values', 'minimumBuildNumber'].reduce(fieldOf, record)) || 0;
}

/** A build whose number cannot be read is never outdated. */
export function isBuildOutdated(minimumBuildNumber: number) {
  const build = Number.parseInt(device.buildNumber, 10);
  if (Number.isNaN(build)) return false;
  // An Android version code carries three more digits on each side of the build's own number.
  const compared =
    device.os === 'android' ? Number.parseInt(String(build).slice(3, -3), 10) : build;
  return compared < minimumBuildNumber;
}
