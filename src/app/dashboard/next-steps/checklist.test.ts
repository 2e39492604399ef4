import { listedSteps } from './checklist';

const DONE = {
  __typename: 'OnboardingNextSteps',
  emailVerified: 'COMPLETE',
  smsVerified: 'COMPLETE',
  countryZipProvided: 'COMPLETE',
  addedFunds: 'COMPLETE',
  madeInvestment: 'COMPLETE',
} as const;

test.each([
  [{}, 0],
  [{ madeInvestment: 'NOT_STARTED' }, 0],
  [{ addedFunds: 'IN_PROGRESS', madeInvestment: 'IN_PROGRESS' }, 4],
  [{ smsVerified: 'NOT_STARTED' }, 5],
  [{ emailVerified: null }, 5],
] as const)('all done but %j lists %d steps', (changes, count) => {
  expect(listedSteps({ ...DONE, ...changes })).toHaveLength(count);
});
