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
  LoanPurpose,
  LoanValuationAbbreviation,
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
  TransferInvestPromoTypes,
  TrustlineProvider,
  UiInteractionName,
} from './generated/schema';

// The codes that each area's payloads can carry. They compare equal to `ErrorCode`'s.

export const AuthenticationErrorCode = {
  BadMfaAttempt: ErrorCode.BadMfaAttempt,
  InvalidPassword: ErrorCode.InvalidPassword,
  MfaRequired: ErrorCode.MfaRequired,
  RecaptchaAuthenticationFailed: ErrorCode.RecaptchaAuthenticationFailed,
  ResourceArchived: ErrorCode.ResourceArchived,
  ResourceLocked: ErrorCode.ResourceLocked,
  ResourceNotFound: ErrorCode.ResourceNotFound,
  ServerError: ErrorCode.ServerError,
  UnprocessableEntity: ErrorCode.UnprocessableEntity,
  UserRegistrationIncomplete: ErrorCode.UserRegistrationIncomplete,
} as const;

export const PasswordModificationErrorCode = {
  InvalidPassword: ErrorCode.InvalidPassword,
  MfaRequired: ErrorCode.MfaRequired,
  RecaptchaAuthenticationFailed: ErrorCode.RecaptchaAuthenticationFailed,
  ResourceNotFound: ErrorCode.ResourceNotFound,
  ServerError: ErrorCode.ServerError,
  UnauthorizedClient: ErrorCode.UnauthorizedClient,
  ValidationsFailed: ErrorCode.ValidationsFailed,
} as const;

export const RegistrationErrorCode = {
  BadRequest: ErrorCode.BadRequest,
  DuplicateEmail: ErrorCode.DuplicateEmail,
  DuplicateResource: ErrorCode.DuplicateResource,
  EmailIssue: ErrorCode.EmailIssue,
  InvalidZipcode: ErrorCode.InvalidZipcode,
  RecaptchaAuthenticationFailed: ErrorCode.RecaptchaAuthenticationFailed,
  ResourceNotFound: ErrorCode.ResourceNotFound,
  ServerError: ErrorCode.ServerError,
  ServiceUnavailable: ErrorCode.ServiceUnavailable,
  UnauthorizedClient: ErrorCode.UnauthorizedClient,
  UnprocessableEntity: ErrorCode.UnprocessableEntity,
  ValidationsFailed: ErrorCode.ValidationsFailed,
} as const;

export const ReferralErrorCode = {
  ReferringUserNotFound: ErrorCode.ReferringUserNotFound,
  RequiredConditionsMissing: ErrorCode.RequiredConditionsMissing,
  ResourceNotFound: ErrorCode.ResourceNotFound,
  ServerError: ErrorCode.ServerError,
  UnauthorizedClient: ErrorCode.UnauthorizedClient,
  UsedOwnReferralCode: ErrorCode.UsedOwnReferralCode,
  UserAlreadyReferred: ErrorCode.UserAlreadyReferred,
  UserRegistrationDatePastReferralWindow: ErrorCode.UserRegistrationDatePastReferralWindow,
  ValidationsFailed: ErrorCode.ValidationsFailed,
} as const;

export const BankAccountConnectionErrorCode = {
  AccountInBankProbationaryPeriod: ErrorCode.AccountInBankProbationaryPeriod,
  AssociationsImmutable: ErrorCode.AssociationsImmutable,
  DuplicateResource: ErrorCode.DuplicateResource,
  MicroDepositsPending: ErrorCode.MicroDepositsPending,
  RequiredConditionsMissing: ErrorCode.RequiredConditionsMissing,
  ResourceArchived: ErrorCode.ResourceArchived,
  ResourceNotFound: ErrorCode.ResourceNotFound,
  ServerError: ErrorCode.ServerError,
  TrustlineHasBankAccount: ErrorCode.TrustlineHasBankAccount,
  UnauthorizedClient: ErrorCode.UnauthorizedClient,
  ValidationsFailed: ErrorCode.ValidationsFailed,
} as const;
