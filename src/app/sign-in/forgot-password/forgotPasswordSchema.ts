import { z } from 'zod';
import { strings } from '@/app/vocabulary';

/** The form submits what this gives, so the address is sent trimmed, as it was checked. */
export const forgotPasswordSchema = z.object({
  email: z.string().trim().pipe(z.email(strings.LOG_IN.INVALID_EMAIL)),
});
