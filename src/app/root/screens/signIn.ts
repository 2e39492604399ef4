import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const signInScreens = {
  MfaVerification: lazyComponent(() =>
    import('@/app/sign-in/mfa/MfaVerification').then((m) => m.MfaVerificationWrapper),
  ),
  ContactInformationVerification: lazyComponent(() =>
    import('@/app/sign-in/contact-verification/ContactInformationVerification').then(
      (m) => m.ContactInformationVerification,
    ),
  ),
} satisfies ScreenRegistry;
