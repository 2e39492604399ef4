import type { Account, User } from '@/app/api/records';
import { displayId } from './accountKinds';
import { accountListFields } from './accountListFields';
import { bankAccountStatus, isBankAccountPending } from './bankAccountStatus';
import { getInvestmentSummaries } from './getInvestmentSummaries';
import { investorStatus } from './investorStatus';
import { selectionFields } from './selectionFields';
import { userFields } from './userFields';

const account = (fields: object) => ({ id: 'a', type: 'INVESTOR', ...fields }) as Account;
const dwollaBank = (fields: object) => ({ __typename: 'DwollaBankAccount', ...fields });

describe('bankAccountStatus', () => {
  it.each([
    ['PENDING_PROCESSING', 'MICRODEPOSITS', true, 'PendingMicroDepositVerification', true],
    ['PENDING_VERIFICATION', 'MICRODEPOSITS', null, 'PendingMicroDepositCreation', true],
    ['PENDING_VERIFICATION', 'PLAID', null, 'Waiting', true],
    ['PENDING_PROCESSING', 'PING', true, 'Waiting', true],
    ['PROVISIONING', 'PLAID', null, 'Provisioning', true],
    ['APPROVED', 'MICRODEPOSITS', true, 'Waiting', true],
    ['ACTIVE', 'MICRODEPOSITS', true, 'Active', false],
    ['BROKEN', 'PLAID', null, 'NeedsUnlink', false],
    ['SUSPENDED', 'PLAID', null, 'ContactSupport', false],
    ['PENDING_MICRODEPOSIT_CREATION', 'MICRODEPOSITS', null, 'Unknown', true],
    [null, null, null, 'Unknown', false],
  ] as const)(
    '%s, %s, posted %s: %s',
    (state, verificationLevel, microDepositsPosted, status, pending) => {
      const bankAccount = dwollaBank({ state, verificationLevel, microDepositsPosted });
      expect(bankAccountStatus({ bankAccount })).toBe(status);
      expect(isBankAccountPending(state)).toBe(pending);
    },
  );

  it('tells a missing trustline, a missing bank and a foreign kind of bank apart', () => {
    expect(bankAccountStatus(null)).toBeNull();
    expect(bankAccountStatus({ bankAccount: null })).toBe('ReadyToLink');
    expect(bankAccountStatus({ bankAccount: { __typename: 'Other', state: 'ACTIVE' } })).toBeNull();
  });
});

describe('investorStatus', () => {
  const linkedTo = (provider: string) => account({ trustlines: [{ provider, bankAccount: {} }] });

  it.each([
    ['no list', null, [false, false, false, false]],
    ['no accounts', [], [false, true, true, true]],
    ['a linked bank', [linkedTo('DWOLLA')], [true, true, true, true]],
    ['only the internal trustline', [linkedTo('ALDERQUAY')], [false, true, true, true]],
    ['cash', [account({ balance: { balanceCents: 1 } })], [true, false, true, true]],
    ['an investment', [account({ numberOfInvestments: 2 })], [true, false, false, true]],
    [
      'an automatic one',
      [account({ type: 'INVESTOR_AUTO', numberOfInvestments: 1 })],
      [true, false, false, false],
    ],
    [
      'a borrower',
      [account({ type: 'BORROWER', numberOfInvestments: 1 })],
      [false, true, true, true],
    ],
  ])('%s', (_name, accounts, [existing, firstTransfer, firstInvestment, firstAuto]) => {
    expect(investorStatus(accounts)).toEqual({
      isExistingInvestor: existing,
      isFirstTransfer: firstTransfer,
      isFirstInvestment: firstInvestment,
      isFirstAutoInvestorInvestment: firstAuto,
    });
  });
});

describe('getInvestmentSummaries', () => {
  const group = (groupKey: string) => ({ groupKey, amountCents: 900, repaidPrincipalCents: 250 });

  it('counts loans and notes whole, and all else less its repaid principal', () => {
    const keys = [
      'LOAN',
      'LOAN',
      'AQ_NOTE',
      'AQ_EQUITY',
      'REIT',
      'JUNIPER_INDEX_COHORT',
      'GROWTH_INDEX',
      'CASH',
    ];
    const summary = {
      openInvestmentsSummary: keys.map(group),
      repaidInvestmentsSummary: [group('LAND_ADVANCE')],
    };

    expect(getInvestmentSummaries({ summary })).toMatchObject({
      lroBalanceCents: 900,
      notesBalanceCents: 900,
      equityBalanceCents: 650,
      indexBalanceCents: 1300,
      kilnBalanceCents: 650,
      advancesBalanceCents: 0,
      totalBalanceCents: 4400,
      openLandAdvancesInvestmentsSummary: null,
      repaidLandAdvancesInvestmentsSummary: group('LAND_ADVANCE'),
    });
  });

  it('gives zeros without an account', () => {
    expect(getInvestmentSummaries(null)).toMatchObject({
      totalBalanceCents: 0,
      openLoanInvestmentsSummary: null,
    });
  });
});

describe('the selected account', () => {
  const accounts = [
    account({
      balance: { balanceCents: 100, restrictedBalanceCents: 5 },
      customer: { __typename: 'DwollaCustomer', id: '7' },
    }),
    account({ id: 'b', balance: { balanceCents: 20 }, customer: { __typename: 'Other', id: '8' } }),
  ];

  it.each([
    [null, 'a', ['a', 'b'], 120, 105, '7'],
    ['b', 'b', ['b'], 20, 20, null],
    ['gone', 'a', ['a', 'b'], 120, 105, '7'],
  ])(
    'with the choice %s is %s',
    (choice, accountSecureId, selectedAccountIds, cash, totalBalance, customerId) => {
      expect(selectionFields(accounts, choice)).toMatchObject({
        accountSecureId,
        selectedAccountIds,
        selectedAccountsCashBalanceCents: cash,
        totalBalance,
        customerId,
      });
    },
  );

  it('has no balance without accounts', () => {
    expect(selectionFields([], null)).toMatchObject({ account: null, balanceCents: null });
  });
});

it.each([
  [[], false, false],
  [['INVESTOR', 'INVESTOR'], true, false],
  [['INVESTOR_AUTO'], false, true],
  [['INVESTOR_AUTO', 'INVESTOR_IRA'], false, false],
])('knows what kind of investor holds %j', (types, isActiveInvestorOnly, isAutoInvestorOnly) => {
  expect(accountListFields(types.map((type) => account({ type })))).toMatchObject({
    isActiveInvestorOnly,
    isAutoInvestorOnly,
  });
});

describe('the user', () => {
  it.each([
    [null, true],
    [{ countryIsoCode: 'US', state: 'GA', zipcode: '30303' }, true],
    [{ countryIsoCode: 'US', state: 'GA', zipcode: '00000' }, false],
    [{ countryIsoCode: null, state: '', zipcode: '30303' }, false],
    [{ countryIsoCode: 'CA', state: null, zipcode: '00000' }, true],
  ])('at %j has a state and zip code: %s', (address, expected) => {
    expect(userFields({ address } as User).hasStateAndZipCode).toBe(expected);
  });

  it('tells a user who has not loaded from one without a KYC state or a readable date', () => {
    expect(userFields(null).kycState).toBeUndefined();
    expect(userFields({ createdAt: 'soon' } as User)).toMatchObject({
      kycState: null,
      createdAt: null,
    });
  });
});

it.each([
  ['investor_ab12', 'INVESTOR', '#AB12'],
  ['investor_ira_ab12', 'INVESTOR_IRA', '#AB12'],
  ['investor_auto_ab12', 'INVESTOR_AUTO', '#INVESTOR_AUTO_AB12'],
] as const)('shows %s of type %s as %s', (id, type, shown) => {
  expect(displayId(id, type)).toBe(shown);
});
