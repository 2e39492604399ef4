import { z } from 'zod';
import { stateArray } from '@/app/ui/format/states';
import { requiredText } from '@/app/ui/forms/requiredText';
import { strings } from '@/app/vocabulary';

function readsAsNumber(text: string) {
  const compact = text.replace(/\s/g, '');
  return compact !== '' && !Number.isNaN(Number(compact));
}

/** The state must be a US one whatever the country: the payment provider knows no others. */
export const addressSchema = z.object({
  countryIsoCode: requiredText,
  address1: requiredText,
  address2: z.string(),
  zipcode: requiredText.refine(readsAsNumber, 'Must be a number'),
  city: requiredText,
  addressState: requiredText.refine(
    (state) => stateArray.includes(state),
    strings.VERIFY_ACCOUNT.STATE_ERROR,
  ),
});

export type AddressForm = z.infer<typeof addressSchema>;
