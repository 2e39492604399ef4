import { Countries } from './Countries';

test('lists the United States first and once, then the rest by name, without the excluded', () => {
  const codes = Countries.dropDownItems.map(({ value }) => value);

  expect(codes.slice(0, 4)).toEqual(['US', 'AF', 'AX', 'AL']);
  expect(codes.filter((code) => /US|KP|IR|SY|RU|VE/.test(code))).toEqual(['US']);
  expect(['US', 'CN', 'ZZ', ''].map(Countries.getName)).toEqual(['United States', 'China', '', '']);
});
