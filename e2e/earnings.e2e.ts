import { dayOf } from '../local-backend/world/calendar.ts';
import { groupBy, investmentsOf, repaymentsOf, sum } from '../local-backend/world/figures.ts';
import { found } from '../local-backend/world/refuse.ts';
import type { Investment } from '../local-backend/world/types.ts';
import { expect, test } from './support/journey.ts';

const repaidDollars = (loans: Investment[]) =>
  (sum(repaymentsOf(loans), ({ cents }) => cents) / 100).toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
  });

const monthOf = ({ repaidAt }: Investment) => dayOf(found(repaidAt, 'Date')).slice(0, 7);

for (const timezoneId of ['Pacific/Auckland', 'America/Los_Angeles']) {
  test.describe(`in ${timezoneId}`, () => {
    test.use({ timezoneId });

    test('earnings add up from the ranges down to a month and its loans', async ({
      app,
      backend,
      page,
    }) => {
      const account = found(backend.investor('seasoned').accounts[0], 'Account');
      const repaid = investmentsOf([account], ['LOAN']).filter(({ repaidAt }) => repaidAt);
      const months = groupBy(repaid, monthOf).sort(([one], [other]) => other.localeCompare(one));
      const [month, loans] = found(months[1], 'Month');
      const firstDay = new Date(`${month}-01T12:00`);
      const lastDay = new Date(firstDay.getFullYear(), firstDay.getMonth() + 1, 0);
      const thisYear = repaid.filter((loan) => monthOf(loan) >= dayOf(new Date()).slice(0, 4));
      backend.world.configuration.high_return_threshold_percentage = '1';
      await app.start({
        as: 'seasoned',
        screen: 'Earnings',
        standIns: { pushPermission: 'granted' },
      });

      const card = page.getByTestId('lroEarningsChart');
      await expect(card).toContainText(`Total Repaid${repaidDollars(repaid)}`);
      await card.getByRole('radio', { name: 'YTD' }).click();
      await expect(card).toContainText(`Total Repaid${repaidDollars(thisYear)}`);

      const rows = page.getByTestId('repaymentMonth').filter({ visible: true });
      await expect(rows).toHaveCount(5);
      const title = firstDay.toLocaleDateString('en-US', { month: 'short', year: 'numeric' });
      await expect(rows.nth(1)).toContainText(`${title}${loans.length}`);
      await expect(rows.nth(1)).toContainText(repaidDollars(loans));
      await rows.nth(1).click();

      const lines = page.getByTestId('repaidInvestment');
      await expect(lines).toHaveCount(loans.length);
      for (const loan of loans) await expect(app.text(repaidDollars([loan]))).toBeVisible();
      expect(backend.requestsTo('RepaidInvestments')).toMatchObject([
        { variables: { minRepaidAt: dayOf(firstDay), maxRepaidAt: dayOf(lastDay) } },
      ]);

      await app.button('View All').click();
      await app.expectRoute('Repayments');
      const repayments = page.getByTestId('Repayments');
      await expect(repayments.getByTestId('repaymentMonth')).toHaveCount(months.length);
      await repayments.getByRole('button', { name: 'More information' }).first().click();
      await expect(app.text('We always round up to the nearest penny')).toBeVisible();
      await expect(repayments.getByTestId('repaidInvestment')).toHaveCount(0);
    });
  });
}
