import { z } from 'zod';
import { isEmailAddress } from '@/app/ui/forms/emailAddress';
import { strings } from '@/app/vocabulary';
import { checkContactInformationIsMobileNumber } from './contactInformation';

/** What is wrong with the contact, if anything. `offersMobile` changes only the wording. */
export function contactProblem(text: string, offersMobile: boolean) {
  const contact = text.trim();
  if (/^\+[^1]/.test(contact)) return strings.LOG_IN.INVALID_COUNTRY_CODE;
  if (isEmailAddress(contact)) return null;
  if (checkContactInformationIsMobileNumber(contact)) return null;
  return offersMobile ? strings.LOG_IN.EMAIL_OR_MOBILE_REQUIRED : strings.LOG_IN.EMAIL_REQUIRED;
}

export function logInSchema(offersMobile: boolean) {
  return z.object({
    contactInformation: z.string().superRefine((text, context) => {
      const message = contactProblem(text, offersMobile);
      if (message) context.addIssue({ code: 'custom', message });
    }),
    password: z.string().min(1, strings.LOG_IN.PASSWORD_IS_REQUIRED),
  });
}

export type LogInValues = z.infer<ReturnType<typeof logInSchema>>;
