import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const identityScreens = {
  KycFlow: lazyComponent(() => import('@/app/identity/kyc-flow/KycFlow').then((m) => m.KycFlow)),
  VerifyInfo: lazyComponent(() =>
    import('@/app/identity/personal-step/VerifyInfo').then((m) => m.VerifyInfo),
  ),
  VerifyAddress: lazyComponent(() =>
    import('@/app/identity/address-step/VerifyAddress').then((m) => m.VerifyAddress),
  ),
  VerifyBusiness: lazyComponent(() =>
    import('@/app/identity/business-step/VerifyBusiness').then((m) => m.VerifyBusiness),
  ),
  VerifyIdentityPending: lazyComponent(() =>
    import('@/app/identity/waiting/VerifyIdentityPending').then((m) => m.VerifyIdentityPending),
  ),
  KycIdentityVerified: lazyComponent(() =>
    import('@/app/identity/verified/KycIdentityVerified').then((m) => m.KycIdentityVerified),
  ),
  ExistingUserConfirmation: lazyComponent(() =>
    import('@/app/identity/verified/ExistingUserConfirmation').then(
      (m) => m.ExistingUserConfirmation,
    ),
  ),
  KycDocumentationRequiredFlow: lazyComponent(() =>
    import('@/app/identity/documents/KycDocumentationRequiredFlow').then(
      (m) => m.KycDocumentationRequiredFlow,
    ),
  ),
  AdditionalInfo: lazyComponent(() =>
    import('@/app/identity/documents/AdditionalInfo').then((m) => m.AdditionalInfo),
  ),
  UploadImage: lazyComponent(() =>
    import('@/app/identity/documents/UploadImage').then((m) => m.UploadImage),
  ),
  PendingCustomerCreation: lazyComponent(() =>
    import('@/app/identity/customer-status/PendingCustomerCreation').then(
      (m) => m.PendingCustomerCreation,
    ),
  ),
  OnboardingAccountError: lazyComponent(() =>
    import('@/app/identity/customer-status/OnboardingAccountError').then(
      (m) => m.OnboardingAccountError,
    ),
  ),
} satisfies ScreenRegistry;
