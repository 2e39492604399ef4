import { contactCredential } from './contactInformation';
import { contactProblem } from './logInSchema';

test.each([
  [' nico@example.com ', { email: 'nico@example.com' }],
  [' 4045550123 ', { phoneNumber: '4045550123' }],
  ['+14045550123', { phoneNumber: '14045550123' }],
])('%p is accepted and sent as %p', (contact, credential) => {
  expect(contactProblem(contact, false)).toBeNull();
  expect(contactCredential(contact)).toEqual(credential);
});

test.each([
  ['', false, 'Email is required'],
  ['+', true, 'Email or Mobile Number required'],
  ['14045550123', true, 'Email or Mobile Number required'],
  ['+447700900123', false, 'Only US Phone Numbers will be able to verified'],
])('%p is refused', (contact, offersMobile, text) => {
  expect(contactProblem(contact, offersMobile)).toBe(text);
});
