import { z } from 'zod';
import type { PhoneCountry } from '@/app/ui/inputs/phone/PhoneCountry';
import { strings } from '@/app/vocabulary';
import { emailSchema } from './emailField';

/** Checks only the field that is on show. */
export function contactSchema({ byEmail }: { byEmail: boolean }) {
  return z.object({
    email: byEmail ? emailSchema : z.string(),
    phoneNumber: byEmail ? z.string() : z.string().min(1, strings.CREATE_ACCOUNT.REQUIRED),
    country: z.custom<PhoneCountry>(),
  });
}

export type ContactValues = z.infer<ReturnType<typeof contactSchema>>;
