import { z } from 'zod';
import { stateArray } from '@/app/ui/format/states';
import { strings } from '@/app/vocabulary';

const required = z.string().min(1, strings.ERROR.REQUIRED);

function readsAsNumber(text: string) {
  const compact = text.replace(/\s/g, '');
  return compact !== '' && !Number.isNaN(Number(compact));
}

/** The state must be a US one whatever the country: the payment provider knows no others. */
export const addressSchema = z.object({
  countryIsoCode: required,
  address1: required,
  address2: z.string(),
  zipcode: required.refine(readsAsNumber, 'Must be a number'),
  city: required,
  addressState: required.refine(
    (state) => stateArray.includes(state),
    strings.VERIFY_ACCOUNT.STATE_ERROR,
  ),
});

export type AddressForm = z.infer<typeof addressSchema>;
