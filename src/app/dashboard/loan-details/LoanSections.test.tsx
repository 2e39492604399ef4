import { fireEvent, screen } from '@testing-library/react-native';
import { strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { standIns } from '@/platform/stand-ins/handle';
import { renderUi } from '@/testing/renderUi';
import { seedLoans } from '../../../../local-backend/seeds/loans.ts';
import type { Loan } from './Loan';
import { LoanSections } from './LoanSections';

const copy = strings.LRO_DETAILS;
const { borrowerEntities, principals }: Loan = JSON.parse(JSON.stringify(seedLoans()[0]));

async function open(loan: Loan, ...titles: string[]) {
  await renderUi(<LoanSections loan={loan} />);
  for (const name of titles) await fireEvent.press(screen.getByRole('button', { name }));
}

function expectFacts(facts: string[]) {
  const rows = screen.queryAllByTestId('loanFact');
  expect(rows).toHaveLength(facts.length);
  facts.forEach((fact, place) => expect(rows[place]).toHaveTextContent(fact));
}

describe('the project summary', () => {
  const terms = { securityPosition: 'Junior', rate: 0, investorsCount: 12, daysBeforeClosing: 0 };
  const always = ['Loan PositionSecond Lien', 'Rate0%', 'Investors12'];

  test.each<[Loan, string[]]>([
    [{ remainingTermMonths: 5.34 }, [...always, 'Remaining Term5.3mo', 'Remaining Days0']],
    [{ remainingTermMonths: 0 }, [...always, 'Remaining TermOverdue', 'Remaining Days0']],
    [{ remainingTermMonths: 5, funded: true }, always],
    [{ principals: [] }, []],
  ])('of %j', async (loan, facts) => {
    await open({ borrowerEntities, principals, ...terms, ...loan }, 'PROJECT SUMMARY');
    expectFacts(facts);
  });
});

describe('the financial overview', () => {
  const costs = { borrowerEquityCents: 2_000_099, amountWithDrawOffsetsCents: 10_000_000 };
  const costFacts = [
    'Skin in the Game$20,000',
    'Alderquay Loan$100,000',
    'Total Project Cost$120,000',
  ];

  test.each<[Loan, string[]]>([
    [
      { ...costs, afterRepairValueCents: 15_000_099 },
      [...costFacts, 'Margin$30,000', 'Total Cost incl. ARV$150,000'],
    ],
    [{ ...costs, afterRepairValueCents: 0 }, [...costFacts, 'Margin$0', 'Total Cost incl. ARV$0']],
    [
      { borrowerEquityCents: 999, afterRepairValueCents: 5000, propertyPurchasedOn: '2024-03-01' },
      ['Skin in the Game$9', 'Total Cost incl. ARV$50', 'Purchase Date03/01/2024'],
    ],
    [{ propertyPurchasedOn: 'last spring', purchasePriceCents: null }, []],
  ])('of %j', async (loan, facts) => {
    await open(loan, 'FINANCIAL OVERVIEW');
    expectFacts(facts);
  });
});

test('a grade factor of zero is shown, unless it is the quality of the report', async () => {
  const scores = { qualityOfValuationReportScore: 0, borrowerCommitmentScore: 0, locationScore: 5 };
  await open({ ...scores, borrowerExperienceScore: 3 }, 'GRADE FACTORS');

  expect(screen.getAllByRole('meter').map(({ props }) => props['aria-label'])).toEqual([
    'Location',
    'Borrower Experience',
    'Borrower Commitment',
  ]);
  expect(screen.getByRole('meter', { name: 'Location' })).toHaveAccessibilityValue({
    now: 5,
    max: 8,
  });
});

test.each<[Loan, string]>([
  [{ securityPosition: 'Senior' }, copy.CLOSING_CONDITIONS_SENIOR],
  [{ securityPosition: 'Junior' }, copy.CLOSING_CONDITIONS_NON_SENIOR],
  [
    { securityPosition: 'Senior', seniorSecurityPosition: false },
    copy.CLOSING_CONDITIONS_NON_SENIOR,
  ],
])('the closing condition of %j', async (loan, condition) => {
  await open({ ...loan, regA: true }, 'MISCELLANEOUS', 'Closing Conditions');

  expect(screen.getByText(condition)).toBeOnTheScreen();
  expect(screen.queryByText(/Developer Fees|SEC Filing Information/)).toBeNull();
});

test("a prime issuer's loan has its own circulars, fees and filing information", async () => {
  const loan = {
    id: '../7?x',
    riskFactors: '<li>Floods</li>\n\n<li>x</li>\nDelays',
    primeLroIssuer: true,
    regA: true,
    secBatchDisclosure: 'Series 12 is qualified.',
  };
  const titles = ['Project Specific Risk Factors', 'Developer Fees', 'SEC Filing Information'];
  await open(loan, 'MISCELLANEOUS', ...titles);

  expect(screen.getAllByText(/^(Floods|x|Delays|Series 12 is qualified\.)$/)).toHaveLength(3);
  for (const link of screen.getAllByRole('link')) await fireEvent.press(link);
  expect(standIns.callsTo('links.open').flat()).toEqual([
    `${settings.WEB_APP_URL}/documents/lro/loan/..%2F7%3Fx`,
    settings.PRIME_LRO_OFFERING_CIRCULAR_URL,
    settings.DEVELOPER_FEES_CIRCULAR_URL,
  ]);
});

test('updates come newest first, and an unreadable date is left out', async () => {
  const investorUpdates = ['soon', '2023-05-10T12:00:00', '2024-05-10T12:00:00'].map(
    (lastUpdatedAt) => ({
      __typename: 'InvestorUpdate' as const,
      id: lastUpdatedAt,
      html: null,
      lastUpdatedAt,
    }),
  );
  await open({ funded: true, investorUpdates }, 'LOAN UPDATES');

  const [newest, older, undated] = screen.getAllByTestId('loanUpdate');
  expect(newest).toHaveTextContent('Alderquay05/10/2024');
  expect(older).toHaveTextContent('Alderquay05/10/2023');
  expect(undated).toHaveTextContent('Alderquay');
});
