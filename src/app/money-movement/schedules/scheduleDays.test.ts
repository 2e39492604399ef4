import { newStartDay } from './scheduleDays';

test.each([
  ['today', '2025-03-10T12:00:00.000Z', '2025-03-10'],
  ['the sixtieth day', '2025-05-09T12:00:00.000Z', '2025-05-09'],
  ['a later day', '2025-05-10T12:00:00.000Z', '2025-03-11'],
  ['a past day', '2025-03-09T12:00:00.000Z', '2025-03-11'],
  ['no day', undefined, '2025-03-11'],
])('a new schedule that wants %s, late in the evening', (_, wanted, day) => {
  expect(newStartDay(wanted, new Date(2025, 2, 10, 23, 30))).toBe(`${day}T12:00:00.000Z`);
});
