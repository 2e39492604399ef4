import { createContext, use } from 'react';
import type { createSignUpSetters } from './createSignUpSetters';
import type { SignUpForm } from './signUpForm';

interface SignUpContextValue extends SignUpForm, ReturnType<typeof createSignUpSetters> {
  /** What `amountCents` grows to in ten years at ten per cent. */
  projectionAmountCents?: number;
  /** Which contact to ask for. It follows a flag, which can change at any moment. */
  verifyEmailInsteadOfPhone: boolean;
  /** Which contact was given. The steps after that question go by this. */
  wasCodeEmailed: boolean;
}

export const SignUpContext = createContext<SignUpContextValue | null>(null);

export function useSignUpForm() {
  const form = use(SignUpContext);
  if (!form) throw new Error('useSignUpForm must be used within a SignUpProvider');
  return form;
}
