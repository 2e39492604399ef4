import { z } from 'zod';
import { strings } from '@/app/vocabulary';

/** A one-time code. The first issue is the one to show. */
export const validationSchema = z
  .string()
  .min(1, 'Required')
  .regex(/^[0-9]+$/, strings.SECURITY.VALIDATION_DIGITS)
  .length(6, strings.SECURITY.VALIDATION_LENGTH);
