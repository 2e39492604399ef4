import { z } from 'zod';
import type { TaxPayer } from '@/app/api/records';
import { strings } from '@/app/vocabulary';
import { EIN, isComplete, isStored, SSN, type TaxNumberKind } from './taxNumbers';
import { FilingType } from './taxPayerValues';

const { REQUIRED } = strings.ERROR;

const required = z.string().min(1, REQUIRED);

const anyFiler = z.object({
  firstName: required,
  lastName: required,
  address1: required,
  address2: z.string(),
  city: required,
  state: required,
  zipCode: required,
  socialSecurityNumber: z.string(),
  ein: z.string(),
  businessName: z.string(),
});

function taxNumber(kind: TaxNumberKind, stored: string | null | undefined) {
  return required.refine(
    (value) => isStored(value, stored) || isComplete(kind, value),
    kind.invalidText,
  );
}

/** Only the chosen filing type's fields are checked, and a stored number passes as it is. */
export function taxPayerSchema(payer: Partial<TaxPayer> | null) {
  return z.discriminatedUnion('filingType', [
    anyFiler.extend({
      filingType: z.literal(FilingType.Individual),
      socialSecurityNumber: taxNumber(SSN, payer?.obfuscatedSsn),
    }),
    anyFiler.extend({
      filingType: z.literal(FilingType.Business),
      businessName: required,
      ein: taxNumber(EIN, payer?.obfuscatedEin),
    }),
  ]);
}
