import { z } from 'zod';
import { strings } from '@/app/vocabulary';

export const requiredText = z.string().min(1, strings.ERROR.REQUIRED);
