import { standIns } from '@/platform/stand-ins/handle';
import { isBuildOutdated, readMinimumBuildNumber } from './minimumBuild';

test.each([
  ['ios', '317', 317, false],
  ['ios', '317', 318, true],
  ['ios', 'dev', 318, false],
  ['android', '1000317001', 317, false],
  ['android', '1000317999', 318, true],
  ['android', '123456', 999_999, false],
] as const)('%s build %s against minimum %d: outdated %s', (os, buildNumber, minimum, expected) => {
  standIns.set({ os, buildNumber });
  expect(isBuildOutdated(minimum)).toBe(expected);
});

test.each([
  [{ version: { values: { minimumBuildNumber: 12 } } }, 12],
  [{ version: { values: { minimumBuildNumber: 'soon' } } }, 0],
  [{ version: 3 }, 0],
  [null, 0],
])('the record %j names the minimum %d', (record, minimum) => {
  expect(readMinimumBuildNumber(record)).toBe(minimum);
});
