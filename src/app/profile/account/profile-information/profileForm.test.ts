import { profileSchema, storedValues, type ProfileValues } from './profileForm';

const INVALID_ZIP = { zipCode: 'Must be a valid zip code' };
const VALID = {
  ...storedValues(null),
  firstName: 'Wren',
  lastName: 'Okafor',
  email: 'wren@example.com',
  country: 'US',
  state: 'VA',
  zipCode: '23220',
};

test.each<[Partial<ProfileValues>, object]>([
  [{ zipCode: '23220-1234' }, {}],
  [{ zipCode: '2322' }, INVALID_ZIP],
  [{ zipCode: '23220-12' }, INVALID_ZIP],
  [{ zipCode: '23220 1234' }, INVALID_ZIP],
  [{ zipCode: '00000' }, INVALID_ZIP],
  [{ country: 'CA', state: null, zipCode: '00000' }, {}],
  [{ country: null, state: null, zipCode: null }, {}],
  [{ email: 'a&b@example.com' }, {}],
  [{ email: 'wren@' }, { email: 'Must be a valid email' }],
  [{ email: 'wren.okafor@example' }, { email: 'Must be a valid email' }],
  [
    { firstName: null, email: '', state: null, zipCode: '' },
    {
      firstName: 'Required. Cannot leave blank',
      email: 'Required',
      state: 'Required',
      zipCode: 'Required',
    },
  ],
])('%j gives the errors %j', (changes, expected) => {
  const issues = profileSchema.safeParse({ ...VALID, ...changes }).error?.issues ?? [];
  const firstOfEachField = issues.reverse().map(({ path, message }) => [path[0], message]);

  expect(Object.fromEntries(firstOfEachField)).toEqual(expected);
});
