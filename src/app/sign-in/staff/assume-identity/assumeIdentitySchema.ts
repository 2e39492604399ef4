import { z } from 'zod';
import { isEmailAddress } from '@/app/ui/forms/emailAddress';
import { strings } from '@/app/vocabulary';

export const assumeIdentitySchema = z.object({
  email: z.string().trim().refine(isEmailAddress, strings.LOG_IN.EMAIL_REQUIRED),
  password: z.string().min(1, strings.LOG_IN.PASSWORD_IS_REQUIRED),
  id: z.string().trim().regex(/^\d+$/, 'User ID required').transform(Number),
});
