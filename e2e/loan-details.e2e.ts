import { found } from '../local-backend/world/refuse.ts';
import { expect, test } from './support/journey.ts';

const HOSTILE_HTML = `
  <p onclick="document.title = 'taken'">The roof is <b>finished</b>.</p>
  <script>document.title = 'taken'</script>
  <img src="https://tracker.example.com/pixel.png" onerror="document.title = 'taken'">
  <iframe src="https://tracker.example.com"></iframe>
  <p><a href="javascript:document.title = 'taken'">Claim your bonus</a></p>
  <p><a href="https://www.example.com/report">Inspection report</a></p>`;

test("an investment opens its loan, whose photos page and whose updates' HTML is harmless", async ({
  app,
  backend,
  page,
}) => {
  const newest = found(backend.investor('seasoned').accounts[0]?.investments.at(-1), 'Investment');
  const loan = found(
    backend.world.loans.find(({ id }) => id === newest.security.id),
    'Loan',
  );
  loan.funded = true;
  loan.investorUpdates = [{ id: '1', html: HOSTILE_HTML, lastUpdatedAt: new Date() }];
  await app.start({
    as: 'seasoned',
    screen: 'LroInvestmentHistory',
    standIns: { pushPermission: 'granted' },
  });

  await page.getByRole('button', { expanded: false }).filter({ hasText: '$' }).first().click();
  await app.text(loan.name).click();
  await app.expectRoute('PropertyDetails');
  await expect(page.getByRole('heading', { name: loan.name })).toBeVisible();

  await expect(app.button('Previous photo')).toHaveCount(0);
  await app.button('Next photo').click();
  await expect(app.text('2 of 4')).toBeInViewport();
  await app.button('Previous photo').click();
  await expect(app.text('1 of 4')).toBeInViewport();

  await app.button('LOAN UPDATES').click();
  await app.text('The roof is finished.').click();
  await app.text('Claim your bonus').click();
  await app.text('Inspection report').click();
  await expect.poll(() => app.callsTo('links.open')).toEqual([['https://www.example.com/report']]);
  await app.choose('Close page');
  const update = page.getByTestId('loanUpdate');
  await expect(update).not.toContainText('taken');
  await expect(update.locator('img, iframe, script')).toHaveCount(0);
  await expect(page).not.toHaveTitle('taken');

  await app.button('FINANCIAL OVERVIEW').click();
  await page.getByTestId('loanFact').filter({ hasText: 'Margin' }).getByRole('button').click();
  await expect(app.text('The difference between the Total Project Cost')).toBeVisible();
});
