import type { ValueOf } from './ValueOf';

/** Where the session stands in its routing. Stored on the device, so the values must not change. */
export const NavigationState = {
  LoginWithError: 'LoginWithError',
  PostLoginLoading: 'PostLoginLoading',
  PostMfaLoginLoading: 'PostMfaLoginLoading',
  SignedIn: 'signed in',
  Registered: 'registered',
  MoveFundsKYC: 'existing user needs kyc during transfer flow',
  InvestmentKYC: 'existing user needs kyc during investment flow',
  OneTimeTransferFlow: 'OneTimeTransferFlow',
  RecurringTransferFlow: 'RecurringTransferFlow',
} as const;
export type NavigationState = ValueOf<typeof NavigationState>;

/** The backend that the app talks to. Stored on the device. */
export const Host = {
  Production: 'production',
  Staging: 'staging',
  Local: 'local',
  Custom: 'custom',
} as const;
export type Host = ValueOf<typeof Host>;

/** Where the choice of host is stored. */
export const AsyncStorageKey = {
  Host: 'host',
  CustomHostName: 'customHostNameKey',
} as const;
export type AsyncStorageKey = ValueOf<typeof AsyncStorageKey>;

/** The database that the minimum build number is read from. Stored on the device. */
export const RealtimeDatabaseServer = {
  Global: 'Global',
  Production: 'Production',
  Develop: 'Develop',
  Staging: 'Staging',
} as const;
export type RealtimeDatabaseServer = ValueOf<typeof RealtimeDatabaseServer>;

/** The operation that a code typed on the MFA screen completes. */
export const MfaMutation = {
  Login: 'login',
  UpdateUser: 'updateUser',
  ChangePassword: 'changePassword',
  MfaEnrollment: 'mfaEnrollment',
  MfaUnenrollment: 'mfaUnenrollment',
} as const;
export type MfaMutation = ValueOf<typeof MfaMutation>;
