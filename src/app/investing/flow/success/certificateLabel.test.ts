import { getLabelFontSize, getLabelMoney } from './certificateLabel';

test.each([
  [0, '$0', 58],
  [500_000, '$5,000', 58],
  [1_000_000, '$10,000', 40],
  [1250, '$12.50', 40],
  [12_345_678, '$123,456.78', 36],
])('%d cents read %s at %d points', (cents, text, fontSize) => {
  expect(getLabelMoney(cents)).toBe(text);
  expect(getLabelFontSize(cents)).toBe(fontSize);
});
