import { projectedValueFontSize } from './projectedValueFontSize';

test.each([
  ['$259.37', 410, 55],
  ['$259.37', 405, 40],
  ['$259.37', 400, 36],
  ['$259.37', 360, 32],
  ['$259.37', 320, 55],
  ['$129,687.12', 320, 46],
])('%s in a window %i wide has size %i', (value, windowWidth, size) => {
  expect(projectedValueFontSize(value, windowWidth, 55)).toBe(size);
});
