import { deepLinkTarget } from './deepLinkTarget';

it.each([
  ['add-investor-bank-account', 'TransferFunds'],
  ['add-investor-bank-account/', undefined],
  ['recent-investments?acc=INVESTOR_AUTO', 'AutoInvestorAccountRunHistory'],
  ['recent-investments?acc=INVESTOR_AUTO&page=2', undefined],
  ['settings/funds-transfer-schedules/7/edit', 'TransferOptions'],
  ['settings/funds-transfer', 'TransferOptions'],
  ['settings/funds-transfer/history', undefined],
  ['app/investor_dashboard/portfolio/repayments?acc=INVESTOR_AUTO', 'TabNavigator'],
  ['app/investor_dashboard/portfolio/repayments?acc=INVESTOR', undefined],
  ['continue-registration/abc', 'SignUpFlow'],
  ['continue-registration/add-investor-bank-account', 'TransferFunds'],
  ['TransferConfirmation', undefined],
])('a link to %s leads to %s', (path, name) => {
  expect(deepLinkTarget(`https://example.com/${path}`)?.name).toBe(name);
});
