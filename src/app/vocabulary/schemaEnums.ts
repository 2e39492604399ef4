import { ErrorCode } from './generated/schema';

export {
  AccountTypeName,
  AdminPauseReason,
  AffiliateEventName,
  AffiliateEventProvider,
  AutoInvestorStrategy,
  BankAccountState,
  BankAccountVerificationLevel,
  BaseSortField,
  ContactInformationTypeName,
  CustomerCategory,
  DateGraphGranularity,
  Entity,
  ErrorCode,
  FundsTransferState,
  HostedDocumentDocument,
  KycState,
  LoanPayment,
  MfaChannel,
  MfaSourceApplication,
  OnboardingNextStepsState,
  OperatingSystem,
  Order,
  PdfDocumentTypeName,
  PredefinedInvestmentStrategyName,
  RecaptchaVersion,
  RecurringTransferScheduleInterval,
  ReferralCodeStatus,
  SecuritySubtypeName,
  SecurityTypeName,
  TermsAndConditions,
  TrustlineProvider,
  UiInteractionName,
} from './generated/schema';

// The codes that each area's screens tell apart. They compare equal to `ErrorCode`'s.

export const AuthenticationErrorCode = {
  InvalidPassword: ErrorCode.InvalidPassword,
  MfaRequired: ErrorCode.MfaRequired,
  RecaptchaAuthenticationFailed: ErrorCode.RecaptchaAuthenticationFailed,
  ResourceNotFound: ErrorCode.ResourceNotFound,
} as const;

export const RegistrationErrorCode = {
  InvalidZipcode: ErrorCode.InvalidZipcode,
} as const;

export const ReferralErrorCode = {
  ResourceNotFound: ErrorCode.ResourceNotFound,
  UsedOwnReferralCode: ErrorCode.UsedOwnReferralCode,
  UserAlreadyReferred: ErrorCode.UserAlreadyReferred,
  UserRegistrationDatePastReferralWindow: ErrorCode.UserRegistrationDatePastReferralWindow,
} as const;
