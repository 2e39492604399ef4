import { Landing } from '@/app/sign-in/landing/Landing';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { ScreenRegistry } from './ScreenRegistry';

export const signInScreens = {
  Landing,
  LogIn: lazyComponent(() => import('@/app/sign-in/log-in/LogIn').then((m) => m.LogInWrapper)),
  PostLoginLoading: lazyComponent(() =>
    import('@/app/sign-in/post-login/PostLoginLoading').then((m) => m.PostLoginLoading),
  ),
  ForgotPassword: lazyComponent(() =>
    import('@/app/sign-in/forgot-password/ForgotPassword').then((m) => m.ForgotPassword),
  ),
  SecretScreen: lazyComponent(() =>
    import('@/app/sign-in/staff/choose-host/SecretScreen').then((m) => m.SecretScreen),
  ),
  AssumeIdentity: lazyComponent(() =>
    import('@/app/sign-in/staff/assume-identity/AssumeIdentity').then((m) => m.AssumeIdentity),
  ),
  SecretScreenSandbox: lazyComponent(() =>
    import('@/app/sign-in/staff/sandbox/SecretScreenSandbox').then((m) => m.SecretScreenSandbox),
  ),
  SandboxA: lazyComponent(() =>
    import('@/app/sign-in/staff/sandbox/SandboxA').then((m) => m.SandboxA),
  ),
  SandboxB: lazyComponent(() =>
    import('@/app/sign-in/staff/sandbox/SandboxB').then((m) => m.SandboxB),
  ),
  MfaVerification: lazyComponent(() =>
    import('@/app/sign-in/mfa/MfaVerification').then((m) => m.MfaVerificationWrapper),
  ),
  ContactInformationVerification: lazyComponent(() =>
    import('@/app/sign-in/contact-verification/ContactInformationVerification').then(
      (m) => m.ContactInformationVerification,
    ),
  ),
} satisfies ScreenRegistry;
