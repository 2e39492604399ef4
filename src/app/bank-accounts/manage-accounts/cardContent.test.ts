import { BankAccountStatus as Status } from '@/app/vocabulary';
import { cardContent } from './cardContent';

const bank = { descriptiveName: 'Harborview 1180', allowsPending: false };
const PENDING = 'Your account is currently pending.';
const UNVERIFIED = ' Your account is currently pending deposit verification.';

test.each([
  [Status.Active, 'Remove Bank Account', undefined, false],
  [Status.Waiting, 'Remove Bank Account', PENDING, true],
  [Status.Provisioning, 'Remove Bank Account', PENDING, false],
  [Status.ReadyToLink, 'Link Bank Account', undefined, false],
  [Status.NeedsUnlink, 'Fix Bank Account', undefined, false],
  [Status.PendingMicroDepositCreation, 'Verify Deposits', UNVERIFIED, false],
  [Status.PendingMicroDepositVerification, 'Verify Deposits', UNVERIFIED, true],
  [Status.Unknown, 'Contact Support', undefined, false],
  [null, 'Contact Support', undefined, false],
])('%s offers "%s"', (status, action, alert, hourglass) => {
  const content = cardContent({ ...bank, status });
  expect([content.action, content.alert, Boolean(content.showsHourglass)]).toEqual([
    action,
    alert,
    hourglass,
  ]);
});

test('a waiting bank that can move money already has no alert', () => {
  expect(
    cardContent({ ...bank, status: Status.Waiting, allowsPending: true }).alert,
  ).toBeUndefined();
});

test.each([
  ['2999-03-01', 'Changes allowed after 03/01/2999'],
  ['2001-03-01', 'Fix Bank Account'],
  ['soon', 'Fix Bank Account'],
])('a probation that ends on %s reads "%s"', (probationEndsOn, action) => {
  expect(cardContent({ ...bank, status: Status.NeedsUnlink, probationEndsOn }).action).toBe(action);
});
