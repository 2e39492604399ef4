import { GraphQLErrors } from '@/app/frame/client/GraphQLErrors';
import { TransportError, type Sender } from '@/app/frame/client/TransportError';
import { Navigation, NavigationState, strings } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { parseClientError } from './parseClientError';
import { parseError } from './parseError';
import { parseGraphErrors } from './parseGraphErrors';

const { ERROR, RESULTS } = strings;
const reportLevels = () => standIns.calls.map(({ name }) => name.replace('errorReporter.', ''));

test.each([
  [new Error('network request failed'), RESULTS.NETWORK_CONNECTION],
  ['getRecaptchaToken: null - client likely offline', RESULTS.NETWORK_CONNECTION],
  ['Keys: Biometric registration failed', RESULTS.BIOMETRIC_ERROR_MESSAGE],
  [new Error('index out of range'), RESULTS.ERROR_MESSAGE],
  [{ odd: true }, null],
])('parseError reports %s and hides its words', (error, text) => {
  expect(parseError(error, { ipAddress: null })).toBe(text);
  expect(reportLevels()).toEqual(['error']);
});

describe('parseClientError', () => {
  const status = (statusCode: number, sender?: Sender) =>
    new TransportError('status', { statusCode, bodyText: '', sender });
  const page = new TransportError('unreadable', { statusCode: 401, bodyText: '<html>' });
  const graphErrors = new GraphQLErrors([{ message: 'no such field' }]);

  test.each([
    ['an unreadable body', page, true, null, ['maintenance']],
    ['503', status(503), true, null, ['maintenance']],
    ['404', status(404), false, null, ['maintenance']],
    ['502', status(502), true, ERROR.TECHNICAL_DIFFICULTIES, ['error']],
    ['401 in a session', status(401, 'user'), true, null, ['signOut', 'error']],
    ['401 outside one', status(401, 'user'), false, status(401).message, ['log']],
    [
      '401 for the app token',
      status(401, 'app'),
      true,
      status(401).message,
      ['dropAppToken', 'log'],
    ],
    ['401 for another token', status(401, 'other'), true, status(401).message, ['log']],
    ['no connection', new TransportError('connection'), true, 'Network request failed', ['log']],
    ['GraphQL errors', graphErrors, true, 'no such field', []],
    ['any other failure', new Error('bug'), true, null, ['error']],
  ])('%s', (_, error, inSession, text, effects) => {
    const actions: string[] = [];
    const result = parseClientError(error, {
      ipAddress: null,
      navigationState: inSession ? NavigationState.SignedIn : null,
      openMaintenanceMode: () => actions.push('maintenance') > 0,
      signOut: () => actions.push('signOut'),
      dropAppToken: () => actions.push('dropAppToken'),
    });
    expect([result, [...actions, ...reportLevels()]]).toEqual([text, effects]);
  });
});

describe('parseGraphErrors', () => {
  const entry = (detail: string, code?: string) => ({ status: '422', detail, code });

  test.each([
    [Navigation.LogIn, 'RECAPTCHA_AUTHENTICATION_FAILED', ERROR.TECHNICAL_DIFFICULTIES],
    [Navigation.LogIn, 'RESOURCE_LOCKED', ERROR.ACCOUNT_LOCKED],
    [Navigation.LogIn, 'INVALID_PASSWORD', ERROR.AUTHENTICATION_ERROR],
    [Navigation.TransferConfirmation, 'BROKEN_BANK_ACCOUNT', 'BROKEN_BANK_ACCOUNT'],
    [Navigation.TransferConfirmation, 'MFA_REQUIRED', 'It went wrong.'],
    [Navigation.LinkBankAccount, undefined, strings.LINK_BANK_ACCOUNT.TRY_MICRODEPOSIT],
    [Navigation.LinkMicroDeposit, undefined, strings.LINK_MICRODEPOSITS.TRY_PLAID],
    [Navigation.MfaVerification, 'MFA_CODE_INCORRECT', 'MFA_CODE_INCORRECT'],
    [undefined, 'MFA_CODE_INCORRECT', 'It went wrong.'],
  ])('on %s, %s', (screen, code, text) => {
    expect(parseGraphErrors([entry('it went wrong', code)], { screen, ipAddress: null })).toBe(
      text,
    );
  });

  test('gives each distinct text a line, and a malformed entry an empty one', () => {
    const errors = [{ detail: 'no status' }, entry('one'), entry('two.'), entry('One.')];
    expect(parseGraphErrors(errors, { ipAddress: null })).toBe('\nOne.\nTwo.');
  });
});
