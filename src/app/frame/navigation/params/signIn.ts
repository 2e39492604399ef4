import type { MfaMutation } from '@/app/vocabulary';

export interface LogInRouteParams {
  initialEmail?: string;
  loadingScreen?: boolean;
  /** Shown as a snackbar. */
  error?: string;
}

/** The passwords of the operation are held in memory, never here. */
export interface MfaVerificationRouteParams {
  loadingScreen?: boolean;
  mfaMutationType?: MfaMutation;
  mfaAttemptId?: string;
  obfuscatedChannelAddress?: string | null;
  username?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
  phoneNumber?: string | null;
  phoneNumberE164?: string | null;
  /** When the current code was sent, in milliseconds since the epoch. */
  resendTime?: number;
  shouldRegisterBiometrics?: boolean;
}

/** The id and token of a pending verification are held in memory, never here. */
export interface ContactInformationVerificationRouteParams {
  /** False verifies the mobile number. */
  shouldVerifyEmail?: boolean;
  /** The page holds the user. No code was just sent, so resending is allowed at once. */
  isLoginAfterEmailChange?: boolean;
  /** The address just saved, which the accounts do not hold until they have reloaded. */
  newEmail?: string | null;
}

export type SignInParamList = {
  Landing: undefined;
  LogIn: LogInRouteParams | undefined;
  PostLoginLoading: undefined;
  MfaVerification: MfaVerificationRouteParams | undefined;
  ContactInformationVerification: ContactInformationVerificationRouteParams | undefined;
  ForgotPassword: { email?: string | null } | undefined;
  SecretScreen: undefined;
  SecretScreenSandbox: undefined;
  AssumeIdentity: undefined;
  SandboxA: undefined;
  SandboxB: undefined;
};
