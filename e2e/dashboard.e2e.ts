import type { Page } from '@playwright/test';
import { cashCents, moneyAtWorkCents, sum } from '../local-backend/world/figures.ts';
import { found } from '../local-backend/world/refuse.ts';
import type { Account } from '../local-backend/world/types.ts';
import type { AppDriver } from './support/AppDriver.ts';
import { expect, test } from './support/journey.ts';
import { money } from './support/money.ts';

const standIns = { pushPermission: 'granted' } as const;

const worthCents = (accounts: Account[]) =>
  sum(accounts, (account) => cashCents(account) + moneyAtWorkCents(account.investments));

async function chooseAccount(app: AppDriver, name: string) {
  await app.button(/^Account, /).click();
  await app.page.getByRole('radio', { name, exact: true }).click();
}

/** The total is the accounts' worth, and the chart ends on it, in whole dollars. */
async function expectWorth({ page }: AppDriver, accounts: Account[]) {
  const cents = worthCents(accounts);
  await expect(page.getByTestId('totalPortfolioValue')).toHaveText(money(cents));

  const chart = page.getByTestId('moneyOverTimeChart');
  await expect(chart.getByRole('radio', { name: 'All' })).toBeChecked();
  const { width } = found(await chart.boundingBox(), 'Chart');
  await chart.hover({ position: { x: width - 1, y: 100 } });
  await page.mouse.down();
  await expect(chart).toContainText(`$${Math.ceil(cents / 100).toLocaleString('en-US')}`);
  await page.mouse.up();
}

function countChangesInASecond(page: Page) {
  return page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        let changes = 0;
        const observer = new MutationObserver(({ length }) => (changes += length));
        const everything = {
          subtree: true,
          childList: true,
          attributes: true,
          characterData: true,
        };
        observer.observe(document.body, everything);
        setTimeout(() => {
          observer.disconnect();
          resolve(changes);
        }, 1000);
      }),
  );
}

const scrollToEnd = (page: Page) =>
  page.getByTestId('transactionList').evaluate((list) => {
    list.scrollTop = list.scrollHeight;
    // The browser's list looks for its end only on a scroll event. A finger sends many; a jump, one.
    list.dispatchEvent(new Event('scroll'));
  });

test('the figures follow the chosen account, the choice survives a restart, and then all is still', async ({
  app,
  backend,
  page,
}) => {
  const { accounts } = backend.investor('seasoned');
  const auto = found(accounts[1], 'Account');
  const recent = page.getByTestId('recentTransactions');
  await app.start({ as: 'seasoned', standIns });

  await expectWorth(app, accounts);
  await expect(recent).toContainText('($100.00)');
  await expect(app.text('of Account')).toBeHidden();
  await expect(app.button('Invest')).toBeHidden();

  await chooseAccount(app, 'Auto Investor Account');
  await expectWorth(app, [auto]);
  await expect(recent).toContainText('($50.00)');
  await expect(recent).not.toContainText('($100.00)');
  await expect(app.text(money(moneyAtWorkCents(auto.investments)))).toBeVisible();
  await expect(app.button(/^LROs/)).toBeVisible();

  await app.restart();
  await expect(app.button('Account, Auto Investor Account')).toBeVisible();
  await expectWorth(app, [auto]);

  await expect.poll(() => countChangesInASecond(page)).toBe(0);
  const requestsSoFar = backend.requests.length;
  expect(await countChangesInASecond(page)).toBe(0);
  expect(backend.requests).toHaveLength(requestsSoFar);

  await app.button(/^Corbel Portfolio/).click();
  await app.expectRoute('IndexDashboard');
});

test('a new investor finds an empty dashboard and works through its checklist', async ({
  app,
  backend,
  page,
}) => {
  await app.start({ as: 'newcomer', standIns });

  await expect(page.getByTestId('totalPortfolioValue')).toHaveText('$0.00');
  await expect(app.text('No investments to show.')).toBeVisible();
  await expect(app.text('No transactions')).toBeVisible();
  await expect(app.button(/^Account, /)).toBeHidden();
  await expect(app.button('Verify Email')).toBeDisabled();

  await app.button(/^Verify Phone Number/).dblclick();
  await app.expectRoute('ContactInformationVerification');
  expect(backend.requestsTo('InitiateSmsVerification')).toHaveLength(1);

  // The screen asks every few seconds, and leads back once the number is verified.
  backend.investor('newcomer').smsVerified = true;
  await app.expectRoute('Dashboard');
  await expect(app.button('Verify Phone Number')).toBeDisabled();
  await app.button(/^Add Funds Fund your account/).click();
  await app.expectRoute('TransferFunds');
});

test('the upgrade card shows a refusal, then upgrades once and stays away', async ({
  app,
  backend,
}) => {
  const refusal = { payloadError: { detail: 'Upgrades are closed today' } };
  backend.fail('AcceptCorbelParticipation', refusal, { times: 1 });
  await app.start({ as: 'autoBeforeCorbel', standIns });

  await app.button('Upgrade').click();
  await expect(app.text('Upgrades are closed today')).toBeVisible();
  await app.open('Dashboard');
  const release = backend.hold('AcceptCorbelParticipation');
  await app.button('Upgrade').dblclick();
  release();

  await expect(app.text('Settings saved successfully')).toBeVisible();
  await expect(app.button('Upgrade')).toBeHidden();
  expect(backend.requestsTo('AcceptCorbelParticipation')).toHaveLength(2);
  const { accounts, uiInteractions } = backend.investor('autoBeforeCorbel');
  expect(accounts[0]?.autoInvestorAccountConfig?.strategy).toBe('INDEX');
  await expect
    .poll(() => uiInteractions)
    .toMatchObject([{ interaction: 'HAS_ACCEPTED_INDEX_TERMS_AND_CONDITIONS' }]);

  await app.restart();
  await expectWorth(app, accounts);
  await expect(app.button('Upgrade')).toBeHidden();
});

test('transactions load page after page, and follow a switch of account', async ({
  app,
  backend,
  page,
}) => {
  const ira = found(backend.investor('seasoned').accounts[2], 'Account');
  const rows = page.getByRole('listitem');
  const pages = () =>
    backend.requestsTo('getTransactionHistory').filter(({ variables }) => variables.results === 50);
  await app.start({ as: 'seasoned', standIns });
  await app.text('View All').click();
  await expect(rows.first()).toContainText('Transfer from Tidewater Savings');

  await expect(async () => {
    await scrollToEnd(page);
    expect(pages().length).toBeGreaterThan(2);
  }).toPass({ intervals: [100] });
  await chooseAccount(app, 'Traditional IRA');

  await expect(rows.first()).toContainText(found(ira.ledger.at(-1), 'Entry').description);
  await expect(rows.first()).toBeInViewport();
  expect(pages().at(-1)?.variables).toMatchObject({ accountSecureIds: [ira.id], after: null });
});

test('a long history keeps only a window of its rows drawn', async ({ app, backend, page }) => {
  await app.start({ as: 'manyTransactions', standIns, screen: 'AccountTransactions' });

  await expect(async () => {
    await scrollToEnd(page);
    expect(backend.requestsTo('getTransactionHistory').length).toBeGreaterThan(12);
  }).toPass({ intervals: [100] });

  await expect.poll(() => page.getByRole('listitem').count()).toBeLessThan(250);
});
