import { formatSsn } from './formatSsn';
import { personalSchema } from './personalSchema';

const VALID = {
  firstName: 'Nadia',
  middleName: '',
  lastName: 'Crewe',
  phoneNumber: '(804) 555-0142',
  ssn: '123-45-6789',
  birthMonth: '4',
  birthDay: '17',
  birthYear: '1984',
};

test.each([
  [{}, undefined],
  [{ birthMonth: '02', birthDay: '31', birthYear: '2030' }, undefined],
  [{ lastName: '' }, 'Required'],
  [{ phoneNumber: '(804) 555-014' }, 'Phone number must be at least 10 numbers long'],
  [{ ssn: '123-45-67890' }, 'Format = NNN-NN-NNNN'],
  [{ birthMonth: '' }, 'Required'],
  [{ birthMonth: '00' }, 'Month must be greater than or equal to 1'],
  [{ birthMonth: '13' }, 'Month must be less than or equal to 12'],
  [{ birthDay: '32' }, 'Day must be less than or equal to 31'],
  [{ birthYear: '1899' }, 'Year must be greater than or equal to 1900'],
  [{ birthYear: '2031' }, 'Year must be less than or equal to 2030'],
])('in 2030, the personal form with %j says %s', (changes, message) => {
  const { error } = personalSchema(2030).safeParse({ ...VALID, ...changes });
  expect(error?.issues[0]?.message).toBe(message);
});

test.each([
  ['123456789', '12345678', '123-45-6789'],
  ['123-45-678', '123-45-6789', '12345678'],
  ['123-45-6789x', '123-45-6789', '123-45-6789'],
  ['123-45-67890', '123-45-6789', '123-45-67890'],
  ['123456789012', '123', '123'],
])('an SSN typed as %s over %s becomes %s', (typed, current, shown) => {
  expect(formatSsn(typed, current)).toBe(shown);
});
