import { firstDepositAccount } from './firstDepositAccount';

test.each([
  [['cd', 'savings', 'checking'], '1'],
  [[undefined, { json: 'checking' }], '1'],
  [['credit card', { json: 'mortgage' }, null], undefined],
])('of the subtypes %j it picks %s', (subtypes, id) => {
  const accounts = subtypes.map((subtype, position) => ({ id: String(position), subtype }));
  expect(firstDepositAccount(accounts)?.id).toBe(id);
});
