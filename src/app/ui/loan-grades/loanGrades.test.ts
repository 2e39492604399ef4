import { createGradeData } from './createGradeData';
import { createGradeRecord } from './createGradeRecord';
import { createLROMetaData } from './createLROMetaData';
import { gradeColor } from './gradeColor';
import type { GradedLoan } from './gradeTypes';

const recordOf = (...loans: Partial<GradedLoan>[]) =>
  createGradeRecord(loans.map((loan, index) => ({ id: `${index + 1}`, rating: 'A', ...loan })));

test('loans are grouped from A to G in the order of their ids, without the ungraded', () => {
  const groups = createGradeData(
    recordOf(
      { id: '12', rating: 'C', rate: 10, investingAmountCents: 1000 },
      { id: '3', rating: 'C', rate: 11 },
      { id: '7', rating: 'A', rate: 6 },
      { id: '8', rating: 'H' },
    ),
  );

  expect(groups).toMatchObject([
    { grade: 'A', loans: [{ id: '7' }] },
    {
      grade: 'C',
      loans: [{ id: '3' }, { id: '12' }],
      avgRatePercent: 10.5,
      investingAmountCents: 1000,
    },
  ]);
});

test('removed loans leave their group, and an emptied group goes', () => {
  const entry = (id: string, isRemoved: boolean) => ({ [id]: { loan: { id }, isRemoved } });
  const groups = createGradeData({
    A: { ...entry('1', false), ...entry('2', true) },
    B: entry('3', true),
  });

  expect(groups).toMatchObject([{ grade: 'A', loans: [{ id: '1' }], removedIds: ['2'] }]);
});

test.each([
  [5000, [1500, 5000], [1000, 4000]],
  [10_000, [1000, 2000], [1000, 2000]],
  [2500, [9000, 9000], [2000, 1000]],
  [2499, [undefined, 9000], [2000]],
  [499, [9000], []],
])('dealing %d over loans with room for %j gives %j', (amount, maxima, dealt) => {
  const record = recordOf(...maxima.map((max) => ({ amountMaxInvestmentCents: max })));
  const [group] = createGradeData(record, amount, true);

  expect(group?.loans.map((loan) => loan.investingAmountCents)).toEqual(dealt);
  expect(group?.investingAmountCents).toBe(dealt.reduce((sum, cents) => sum + cents, 0));
  expect(createGradeData(record)[0]?.investingAmountCents).toBe(0);
});

test('a selection is summarised by its return, rate, terms and break-even point', () => {
  const groups = createGradeData(
    recordOf(
      { rate: 12, investingAmountCents: 50_000, remainingTermMonths: 18 },
      { rate: 8, investingAmountCents: 50_000, remainingTermMonths: 6 },
    ),
  );

  expect(createLROMetaData(groups, 100_000)).toEqual({
    expectedReturn: 11_000,
    blendedRate: 10,
    termRange: { min: 6, max: 18 },
    breakEvenPoint: 18,
  });
  expect(createLROMetaData(groups, 52_000).breakEvenPoint).toBe(6);
  expect(createLROMetaData(groups, 0)).toMatchObject({ blendedRate: 0, breakEvenPoint: 0 });
  expect(createLROMetaData([], 1000).termRange).toEqual({ min: 0, max: 0 });
});

test('an unknown grade takes the colour of A', () => {
  expect(['G', 'White', undefined].map(gradeColor)).toEqual(['#D00201', '#009C1D', '#009C1D']);
});
