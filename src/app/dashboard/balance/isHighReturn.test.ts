import { isHighReturn } from './isHighReturn';

test.each([
  [20, null, true],
  [19.9, null, false],
  [19.99, '', false],
  [20, '', true],
  [15, '15', true],
  [25, '30', false],
  [null, '15', false],
  [500, 'high', false],
])('a return of %p against the threshold %p is high: %p', (percent, threshold, isHigh) => {
  expect(isHighReturn(percent, threshold)).toBe(isHigh);
});
