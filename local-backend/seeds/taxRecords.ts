import type { Account, User } from '../world/types.ts';
import { nextId } from '../world/users.ts';

/** The finished years in which the account was paid, oldest first. */
function taxYearsOf({ ledger }: Account) {
  const years = ledger.filter(({ kind }) => kind === 'repayment').map(({ at }) => at.getFullYear());
  return [...new Set(years)].filter((year) => year < new Date().getFullYear());
}

/** A tax payer, a 1099 for each year of each taxable account, and a snapshot of its latest year. */
export function addTaxRecords(user: User) {
  const { address1, address2, city, state, zipcode } = user.address;
  user.taxPayers.push({
    id: nextId(user),
    firstName: user.firstName,
    lastName: user.lastName,
    ...{ address1, address2, city, state, zipcode, country: 'USA' },
    businessAccount: false,
    obfuscatedSsn: '***-**-4821',
    createdAt: user.createdAt,
    updatedAt: user.createdAt,
  });

  for (const account of user.accounts.filter(({ type }) => type !== 'INVESTOR_IRA')) {
    const years = taxYearsOf(account);
    for (const taxYear of years) {
      const name = `${taxYear} Form 1099-INT`;
      const form = { id: nextId(user), name, taxYear, account };
      user.pdfDocuments.push({ __typename: 'PdfTaxForm', type: 'PDF_TAX_FORM', ...form });
    }
    for (const taxYear of years.slice(-1)) {
      user.pdfDocuments.push({
        __typename: 'OnDemandTaxSnapshot',
        type: 'ON_DEMAND_TAX_SNAPSHOT',
        id: nextId(user),
        name: `${taxYear} Consolidated 1099`,
        taxYear,
        account,
      });
    }
  }
}
