import { z } from 'zod';
import { NEW_PASSWORD_VALIDATION_SCHEMA } from '../password-rules/passwordRules';

export const updatePasswordValidation = z.object({
  oldPassword: z.string().min(1, 'required'),
  newPassword: NEW_PASSWORD_VALIDATION_SCHEMA,
});

export type PasswordChange = z.infer<typeof updatePasswordValidation>;
