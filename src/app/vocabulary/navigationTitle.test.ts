import { Navigation } from './Navigation';
import { navigationTitle } from './navigationTitle';

it.each([
  [Navigation.LogIn, 'Login'],
  [Navigation.Dashboard, ''],
  ['login', ''],
  ['constructor', ''],
])('titles %s "%s"', (name, title) => {
  expect(navigationTitle(name)).toBe(title);
});
