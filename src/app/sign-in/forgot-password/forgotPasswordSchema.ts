import { z } from 'zod';
import { isEmailAddress } from '@/app/ui/forms/emailAddress';
import { strings } from '@/app/vocabulary';

/** The form submits what this gives, so the address is sent trimmed, as it was checked. */
export const forgotPasswordSchema = z.object({
  email: z.string().trim().refine(isEmailAddress, strings.LOG_IN.INVALID_EMAIL),
});
