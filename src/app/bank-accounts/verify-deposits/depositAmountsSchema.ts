import { z } from 'zod';
import { strings } from '@/app/vocabulary';

const cents = z.number().positive(strings.ERROR.REQUIRED);

export const depositAmountsSchema = z.object({ amount1Cents: cents, amount2Cents: cents });

export type DepositAmounts = z.infer<typeof depositAmountsSchema>;
