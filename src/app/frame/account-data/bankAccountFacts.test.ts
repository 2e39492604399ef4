import type { BankAccountInfo } from '@/app/api/records';
import { bankAccountFacts } from './bankAccountFacts';

function accountWith(bank: object | null, fields?: object) {
  const bankAccount = bank && { __typename: 'DwollaBankAccount', ...bank };
  const trustlines = [{ provider: 'ALDERQUAY' }, { provider: 'DWOLLA', bankAccount }];
  return { type: 'INVESTOR', trustlines, ...fields } as BankAccountInfo;
}

it.each([
  [{ state: 'ACTIVE' }, false, true],
  [{ state: 'CREATED' }, true, true],
  [{ state: 'CREATED' }, false, false],
  [{ state: 'PROVISIONING' }, true, true],
  [{ state: 'PENDING_VERIFICATION', verificationLevel: 'MICRODEPOSITS' }, true, false],
  [null, true, false],
])(
  'from the bank %j, pending banks allowed %s, can transfer: %s',
  (bank, allowsPending, expected) => {
    expect(bankAccountFacts(accountWith(bank), allowsPending).canInitiateFundsTransfer).toBe(
      expected,
    );
  },
);

it('claims nothing before the answer, and counts a legacy account as active', () => {
  expect(bankAccountFacts(null, true)).toMatchObject({
    bankAccountStatus: null,
    noBankAccountLinked: false,
  });
  expect(bankAccountFacts(accountWith(null), true).noBankAccountLinked).toBe(true);
  expect(bankAccountFacts(accountWith(null, { type: 'INVESTOR_ZAZIV' }), true).isActive).toBe(true);
});

it.each([
  ['PENDING', 500_000, false],
  ['PENDING', 500_001, true],
  ['ACTIVE_HAS_COMPLETED_KYC', 9_000_000, false],
])(
  'in the KYC state %s, a transfer of %d cents forces KYC: %s',
  (kycState, amountCents, expected) => {
    const { shouldForceKyc } = bankAccountFacts(accountWith(null, { owner: { kycState } }), true);
    expect(shouldForceKyc({ amountCents })).toBe(expected);
  },
);
