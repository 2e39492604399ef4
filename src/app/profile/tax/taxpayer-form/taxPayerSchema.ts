import { z } from 'zod';
import type { TaxPayer } from '@/app/api/records';
import { requiredText } from '@/app/ui/forms/requiredText';
import { EIN, isComplete, isStored, SSN, type TaxNumberKind } from './taxNumbers';
import { FilingType } from './taxPayerValues';

const anyFiler = z.object({
  firstName: requiredText,
  lastName: requiredText,
  address1: requiredText,
  address2: z.string(),
  city: requiredText,
  state: requiredText,
  zipCode: requiredText,
  socialSecurityNumber: z.string(),
  ein: z.string(),
  businessName: z.string(),
});

function taxNumber(kind: TaxNumberKind, stored: string | null | undefined) {
  return requiredText.refine(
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
      businessName: requiredText,
      ein: taxNumber(EIN, payer?.obfuscatedEin),
    }),
  ]);
}
