import { scorePassword } from './scorePassword';

test.each([
  ['', 0],
  ['password', 0],
  ['P4$$w0rd!', 1],
  ['Drowssap42!', 1],
  ['Footba11!', 1],
  ['8asketball1!', 1],
  ['P14t1num!', 1],
  ['Lantern42!', 2],
  ['Xqzvbjw42!', 3],
  ['Harbor-Lantern-42!', 4],
])('"%s" scores %d', (password, score) => {
  expect(scorePassword(password)).toBe(score);
});
