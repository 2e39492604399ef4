import { SecuritySubtypeName as Subtype } from '@/app/vocabulary';
import { productFamilies } from './productFamilies';

const group = (groupKey: Subtype, amountCents: number, repaidPrincipalCents = 0) => ({
  groupKey,
  amountCents,
  repaidPrincipalCents,
});

test.each([
  {
    name: 'families come in a fixed order, and halves round up',
    open: [group(Subtype.Loan, 715), group(Subtype.Reit, 385, 100)],
    repaid: [],
    rows: [
      ['Corbel Portfolio', 285, 29, 'IndexDashboard'],
      ['LROs', 715, 72, 'LroDashboard'],
    ],
  },
  {
    name: 'a family adds up its subtypes',
    open: [
      group(Subtype.GrowthIndexSidecar, 500),
      group(Subtype.AqNote, 100),
      group(Subtype.AqDebtNote, 400),
    ],
    repaid: [],
    rows: [
      ['Notes', 500, 50, undefined],
      ['Kiln', 500, 50, undefined],
    ],
  },
  {
    name: 'a repaid family stays, with no share of an empty account',
    open: [],
    repaid: [group(Subtype.Loan, 1000, 1000)],
    rows: [['LROs', 0, 0, 'LroDashboard']],
  },
])('$name', ({ open, repaid, rows }) => {
  const families = productFamilies({
    summary: { openInvestmentsSummary: open, repaidInvestmentsSummary: repaid },
  });

  expect(families.map((row) => [row.label, row.balanceCents, row.share, row.dashboard])).toEqual(
    rows,
  );
});
