import { z } from 'zod';
import { strings } from '@/app/vocabulary';

const { LINK_MICRODEPOSITS } = strings;

export const bankNumbersSchema = z.object({
  accountType: z.enum(['checking', 'savings']),
  routingNumber: z.string().regex(/^\d{9}$/, LINK_MICRODEPOSITS.HINT_NINE_DIGITS_EXACT),
  accountNumber: z.string().regex(/^\d+$/, LINK_MICRODEPOSITS.HINT_ACCOUNT_NUMBER_REQUIRED),
});

export type BankNumbers = z.infer<typeof bankNumbersSchema>;
export type BankAccountType = BankNumbers['accountType'];
