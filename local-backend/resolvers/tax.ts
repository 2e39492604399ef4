/*
 * Answers for the signed-in user's tax payer records and PDF documents. Both tax payer mutations
 * put their input through the same checks, which swap the whole tax numbers for masks. A create
 * then appends a new record to the user's list, while an update writes over the stored one. The
 * query gives the first record in that list.
 */
import type { TaxPayerAttributes } from '../generated/schema.ts';
import { byId, invalid, refuse } from '../world/refuse.ts';
import type { TaxPayer } from '../world/types.ts';
import { nextId } from '../world/users.ts';
import type { Resolvers } from './types.ts';

const REQUIRED = ['firstName', 'lastName', 'address1', 'city', 'state', 'zipcode'] as const;

/**
 * Undefined means that no number was given, so the caller can fall back on a stored mask. An empty
 * string counts as given and is refused. '123456789' with the mask '***-**-' becomes
 * '***-**-6789'.
 */
function masked(digits: string | null | undefined, mask: string, name: string) {
  if (digits === undefined || digits === null) return undefined;
  if (!/^\d{9}$/.test(digits)) invalid(`${name} must have nine digits`);
  return mask + digits.slice(-4);
}

/** Only the masks of the tax numbers are kept, so no answer can hold a whole one. */
function accepted({ ssn, ein, ...details }: TaxPayerAttributes, stored?: TaxPayer) {
  const obfuscatedSsn = masked(ssn, '***-**-', 'SSN') ?? stored?.obfuscatedSsn;
  const obfuscatedEin = masked(ein, '**-***', 'EIN') ?? stored?.obfuscatedEin;

  if (REQUIRED.some((field) => !details[field].trim())) invalid('name and address are required');
  if (!/^\d{5}(-?\d{4})?$/.test(details.zipcode)) refuse('INVALID_ZIPCODE', 'zip code is invalid');
  // Tests the mask and not the input, so an update may leave out an EIN that was given earlier.
  if (details.businessAccount && !(details.businessName && obfuscatedEin)) {
    invalid('a business needs a name and an EIN');
  }
  if (!details.businessAccount && !obfuscatedSsn) invalid('an individual needs an SSN');

  return { ...details, obfuscatedSsn, obfuscatedEin, updatedAt: new Date() };
}

export const taxResolvers: Resolvers = {
  Query: {
    taxPayer: (_, __, { user }) => user.taxPayers[0],

    pdfDocuments(_, { options }, { user }) {
      // No filter lets all documents through, but an empty list of types matches none.
      const types = options?.pdfDocumentFilters?.type;
      return {
        pdfDocuments: user.pdfDocuments.filter(({ type }) => types?.includes(type) ?? true),
      };
    },
  },

  Mutation: {
    createTaxPayer(_, { input }, { user }) {
      const details = accepted(input.taxPayerAttributes);
      const taxPayer = { ...details, id: nextId(user), createdAt: details.updatedAt };
      user.taxPayers.push(taxPayer);
      return { taxPayer };
    },

    updateTaxPayer(_, { input }, { user }) {
      const taxPayer = byId(user.taxPayers, input.taxPayerId, 'Tax payer');
      // The checks run before Object.assign, so refused input leaves the stored record as it was.
      return { taxPayer: Object.assign(taxPayer, accepted(input.taxPayerInput, taxPayer)) };
    },

    requestPdfDownloadLink(_, { input }, { user }) {
      byId(user.pdfDocuments, input.id, 'Document');
      if (!user.email) refuse('EMAIL_ISSUE', 'add an email address to your profile first');
      return {};
    },
  },
};
