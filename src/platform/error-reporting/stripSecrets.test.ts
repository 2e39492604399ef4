import { stripSecrets } from './stripSecrets';

const sent = (subject: unknown, details?: object) => {
  const report = stripSecrets(subject, details);
  const text = report.subject instanceof Error ? report.subject.stack : report.subject;
  return JSON.stringify([text, report.details]);
};

test.each([
  'password',
  'newPassword',
  'otp',
  'code',
  'mfaCode',
  'verificationCode',
  'recaptchaResponseToken',
  'userJwt',
  'Authorization',
  'signature',
  'ssn',
  'ein',
  'dob',
  'birthYear',
  'accountNumber',
  'routingNumber',
  'amount1Cents',
  'presignedUploadUrl',
])('strips %s at any depth', (name) => {
  expect(sent('Failed', { input: [{ deep: { [name]: '90817263' } }] })).not.toContain('90817263');
});

test.each<[string, unknown, object]>([
  ['a bearer token', new Error('Refused Bearer s3cret'), {}],
  ['a bare JWT', 'Bad token eyJhbGciOi.s3cret.c2ln', {}],
  ['a signed address', 'PUT https://files.example.com/a?Signature=s3cret failed', {}],
  ['an input that the server echoes', '400', { bodyText: '{"m":"{ password: \\"s3cret\\" }"}' }],
  ['a secret field that the text repeats', '"s3cret" is too weak', { password: 's3cret' }],
  ['a failure among the details', 'x', { error: Object.assign(new Error('y'), { otp: 's3cret' }) }],
])('strips %s', (_, subject, details) => {
  expect(sent(subject, details)).not.toContain('s3cret');
});

test('keeps what explains a failure, and survives a cycle', () => {
  const useful = { screen: 'LogIn', code: 'BAD_MFA_ATTEMPT', statusCode: 500, amountCents: 1000 };
  const details: Record<string, unknown> = { ...useful };
  details.self = details;

  expect(stripSecrets('No "being": 12', details)).toEqual({
    subject: 'No "being": 12',
    details: { ...useful, self: '[circular]' },
  });
});
