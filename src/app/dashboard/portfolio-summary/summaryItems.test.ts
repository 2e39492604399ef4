import { summaryItems } from './summaryItems';

const loans = { moneyAtWorkCents: 120_000, loanCount: 4, annualizedReturn: 9.56 };

test.each([
  [undefined, 'Money at Work $-, Total Loans -, Annualized Return -%'],
  [loans, 'Money at Work $1,200.00, Total Loans 4, Annualized Return 9.6%'],
  [
    { availableCents: 0, cashTargetCents: 0, pendingTransferCents: 0 },
    'Money at Work $0.00, Available to Invest $0.00, Total Loans 0, Annualized Return 0%',
  ],
  [
    { ...loans, availableCents: -500, cashTargetCents: 2500, pendingTransferCents: 100 },
    'Money at Work $1,200.00, Available to Invest $-5.00, Total Loans 4, Annualized Return 9.6%, ' +
      'Passive Income $25.00, Pending Transfer $1.00',
  ],
])('the cells of %j', (figures, text) => {
  const cells = summaryItems(figures).map(({ label, amount }) => `${label} ${amount}`);
  expect(cells.join(', ')).toBe(text);
});
