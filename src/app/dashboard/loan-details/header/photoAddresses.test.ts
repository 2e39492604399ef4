/*
 * Pins down which cover addresses survive: web addresses pass unchanged, those without a scheme
 * gain https, and other schemes or empty values yield no photo.
 */
import { photoAddresses } from './photoAddresses';

test.each([
  ['https://cdn.example.com/a.png', ['https://cdn.example.com/a.png']],
  ['http://cdn.example.com/a.png', ['http://cdn.example.com/a.png']],
  ['//cdn.example.com/a.png', ['https://cdn.example.com/a.png']],
  ['file:///private/a.png?https:', []],
  [' javascript:alert(1)', []],
  ['', []],
  [null, []],
])('the photo at %p is loaded from %p', (coverImageUrl, addresses) => {
  expect(photoAddresses({ coverImageUrl })).toEqual(addresses);
});
