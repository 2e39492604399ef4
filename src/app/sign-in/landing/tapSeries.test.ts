import { createTapSeries } from './tapSeries';

test.each([
  { taps: [0, 300, 600, 900, 1200], opensAt: [1200] },
  { taps: [0, 100, 200, 501, 600, 700], opensAt: [] },
  { taps: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9], opensAt: [4, 9] },
])('taps at $taps complete a series at $opensAt', ({ taps, opensAt }) => {
  const completesSeries = createTapSeries();
  expect(taps.filter((time) => completesSeries(time))).toEqual(opensAt);
});
