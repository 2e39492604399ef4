import { createContext, use } from 'react';
import type { createSignUpSetters } from './createSignUpSetters';
import type { SignUpForm } from './signUpForm';

interface SignUpContextValue extends SignUpForm, ReturnType<typeof createSignUpSetters> {
  /** What `amountCents` grows to in ten years at ten per cent. */
  projectionAmountCents?: number;
  verifyEmailInsteadOfPhone: boolean;
}

export const SignUpContext = createContext<SignUpContextValue | null>(null);

export function useSignUpForm() {
  const form = use(SignUpContext);
  if (!form) throw new Error('useSignUpForm must be used within a SignUpProvider');
  return form;
}
