import { getSnackbarPresetByVerifyError } from './getSnackbarPresetByVerifyError';

test.each([
  ['Sorry.\nThe verification code has expired.', { title: 'Your verification code has expired' }],
  [
    'The account has been locked due to too many attempts to verify the email address.',
    { body: expect.stringContaining('Please contact support or go back') },
  ],
  ['Anything else.', { title: 'An unexpected error has occurred', duration: 0 }],
])('%s', (text, preset) => {
  expect(getSnackbarPresetByVerifyError({ text })).toMatchObject(preset);
});
