import { earningsFigures } from './earningsFigures';

const loss = {
  securityCount: 2,
  actualRateOfReturn: -4.2,
  repaidInterestCents: -1250,
  repaidPrincipalCents: 20_000,
};

test.each([
  ['a loss keeps its sign', loss, ['2', '0%', '$-12.50', '$200.00', '$187.50']],
  ['what an answer leaves out is 0', {}, ['0', '0%', '$0.00', '$0.00', '$0.00']],
  ['without an answer nothing is known', undefined, ['-', '-%', '$-', '$-', '$-']],
])('%s', (_, repaid, amounts) => {
  expect(earningsFigures(repaid).map(({ amount }) => amount)).toEqual(amounts);
});
