import { emailCompletionInput, resendInput, smsCompletionInput } from './verificationInputs';

const account = { accountSecureId: 'account' };
const pair = { secureId: 'id', secureToken: 'token' };
const longPair = {
  contactInformationVerificationSecureId: 'id',
  contactInformationVerificationSecureToken: 'token',
};
const code = { verificationCode: '123456' };

test.each([
  ['sign-up', pair, longPair, pair, longPair],
  [
    'signed in',
    { ...account, ...pair },
    account,
    { ...account, ...pair },
    { ...account, ...longPair },
  ],
  ['half a pair', { accountSecureId: null, secureId: 'id' }, {}, {}, {}],
])('what names the verification: %s', (_, target, resend, email, sms) => {
  expect(resendInput(target)).toEqual(resend);
  expect(emailCompletionInput('123456', target)).toEqual({ ...code, ...email });
  expect(smsCompletionInput('123456', target)).toEqual({ ...code, ...sms });
});
