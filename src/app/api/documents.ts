// Every operation under the name that GraphQL tooling gives it. The app imports from the topic
// files instead, so that a screen loads only the documents that it sends.

export {
  ACCOUNTS as AccountsDocument,
  ACCOUNT_IDS as AccountsIdsDocument,
  ACCOUNT_BANK_INFO as BankAccountInfoDocument,
  MARLOW_ACCOUNTS as MarlowAccountsDocument,
  START_PAGE_ACCOUNT_SUMMARY as StartPageAccountSummaryDocument,
  PRIMARY_ACCOUNT as PrimaryAccountDocument,
  SET_PRIMARY_ACCOUNT as SetPrimaryAccountDocument,
} from './accounts';

export {
  GET_UI_INTERACTIONS as GetUiInteractionsDocument,
  RECORD_UI_INTERACTION as RecordUiInteractionDocument,
  GET_CONFIGURATION_VALUE as GetConfigurationValueDocument,
  GET_INTERCOM_DIGEST as IntercomDigestDocument,
  RECORD_AFFILIATE_EVENT as RecordAffiliateEventDocument,
  PUSH_NOTIFICATION_CONFIG as PushNotificationSubscriptionConfigurationDocument,
  CREATE_PUSH_NOTIFICATION_CONFIG as CreatePushNotificationSubscriptionConfigurationDocument,
  UPDATE_PUSH_NOTIFICATION_CONFIG as UpdatePushNotificationSubscriptionConfigurationDocument,
} from './appServices';

export {
  AUTO_INVESTOR_ACCOUNT_CONFIG as AutoInvestorAccountConfigDocument,
  SET_AUTO_INVESTOR_ACCOUNT_CONFIG as SetAutoInvestorAccountConfigDocument,
  AUTO_INVESTOR_ACCOUNT_RUN_COLLECTION as AutoInvestorAccountRunCollectionDocument,
  CANCEL_AUTO_INVESTOR_ACCOUNT_RUN as CancelAutoInvestorAccountRunDocument,
  GET_TERMS_AND_CONDITIONS_ACCEPTANCES as GetTermsAndConditionsAcceptancesDocument,
  RECORD_TERMS_AND_CONDITIONS_ACCEPTANCE as RecordTermsAndConditionsAcceptanceDocument,
  GET_AVAILABLE_AQ3_LOAN_COUNT as GetAvailableAq3LoanCountDocument,
} from './autoInvestor';

export {
  RETRIEVE_PLAID_TOKEN as RetrievePlaidTokenDocument,
  CONNECT_ACH_WITH_PLAID as ConnectAchWithPlaidDocument,
  INITIATE_MICRODEPOSIT_VERIFICATION as InitiateMicroDepositVerificationDocument,
  VERIFY_MICRO_DEPOSITS as VerifyMicroDepositsDocument,
  UNLINK_BANK_ACCOUNT as UnlinkBankAccountDocument,
  CONNECT_BANK_ACCOUNT_TO_USER_ACCOUNT as ConnectBankAccountToUserAccountDocument,
} from './bankAccounts';

export {
  CONTACT_INFORMATION_VERIFIED as ContactInformationVerifiedDocument,
  FIND_OR_CREATE_ORPHANED_CONTACT_INFORMATION_VERIFICATION as FindOrCreateOrphanedContactInformationVerificationDocument,
  INITIATE_EMAIL_VERIFICATION as InitiateEmailVerificationDocument,
  INITIATE_SMS_VERIFICATION as InitiateSmsVerificationDocument,
  RESEND_VERIFICATION_EMAIL as V2ResendEmailVerificationDocument,
  RESEND_SMS_VERIFICATION as ResendSmsVerificationDocument,
  COMPLETE_EMAIL_VERIFICATION as CompleteEmailVerificationDocument,
  COMPLETE_SMS_VERIFICATION as CompleteSmsVerificationDocument,
  VERIFY_EMAIL as VerifyEmailDocument,
} from './contactVerification';

export {
  MONTHLY_REPAYMENTS_SUMMARY as MonthlyRepaymentsSummaryDocument,
  REPAID_INVESTMENTS as RepaidInvestmentsDocument,
  REPAID_INVESTMENTS_CHART as RepaidInvestmentsChartDocument,
  DISBURSEMENTS_SUMMARY as DisbursementsSummaryDocument,
  DISBURSEMENTS_OVER_TIME as DisbursementsOverTimeDocument,
  INVESTOR_REPAYMENT as InvestorRepaymentDocument,
} from './earnings';

export {
  UPDATE_DWOLLA_CUSTOMER as UpdateDwollaCustomerDocument,
  PRESIGNED_UPLOAD_URL as PresignedUploadUrlDocument,
  UPLOAD_VERIFICATION_DOCUMENT as UploadVerificationDocumentDocument,
} from './identity';

export {
  PREDEFINED_INVESTMENT_STRATEGY as PredefinedInvestmentStrategyDocument,
  SCHEDULE_PREDEFINED_INVESTMENT_STRATEGY as SchedulePredefinedInvestmentStrategyDocument,
  PLACE_PURCHASE_ORDER as PurchaseInvestmentsDocument,
  DAILY_INVESTMENT_GROUP_COLLECTION as DailyInvestmentGroupCollectionDocument,
  CANCEL_INVESTMENT as CancelInvestmentDocument,
  PREVIOUS_INVESTMENTS as GetAccountPreviousInvestmentsDocument,
} from './investments';

export {
  SINGLE_LRO as SingleLroDocument,
  LRO_PAGE as ExistingLoansDocument,
  AVAILABLE_LOANS as AvailableLoansDocument,
} from './loans';

export {
  MFA_STATUS as MfaStatusDocument,
  RESEND_MFA as ResendMfaDocument,
  VERIFY_MFA_ATTEMPT as VerifyMfaAttemptDocument,
  BEGIN_MFA_ENROLLMENT as BeginMfaEnrollmentDocument,
  COMPLETE_MFA_ENROLLMENT as CompleteMfaEnrollmentDocument,
  UNENROLL_FROM_MFA as UnenrollFromMfaDocument,
} from './mfa';

export {
  REGISTER_ONBOARDING_USER as RegisterOnboardingUserDocument,
  MODIFY_ACCREDITATION as ModifyAccreditationDocument,
  MODIFY_ADDRESS_FOR_ONBOARDING_USER as ModifyAddressForOnboardingUserDocument,
  ONBOARDING_NEXT_STEPS as OnboardingNextStepsDocument,
} from './onboarding';

export {
  GET_MONEY_AT_WORK_OVER_TIME as MultiAccountInvestorActivitySummaryDocument,
  GET_TRANSACTION_HISTORY as GetTransactionHistoryDocument,
  GET_PORTFOLIO_PERFORMANCE as GetPortfolioPerformanceDocument,
} from './portfolio';

export {
  AVAILABLE_REIT as AvailableReitDocument,
  JUNIPER_INDEX_QUERY as JuniperIndexDocument,
  DAILY_CORBEL_DISBURSEMENT_GROUP_COLLECTION as DailyCorbelDisbursementGroupCollectionDocument,
  ACCEPT_CORBEL_PARTICIPATION as AcceptCorbelParticipationDocument,
} from './products';

export {
  RESET_PASSWORD as RequestUserPasswordResetDocument,
  UPDATE_PASSWORD as ChangeUserPasswordDocument,
  UPDATE_USER as UpdateUserDocument,
  MODIFY_ADDRESS as ModifyAddressDocument,
} from './profile';

export {
  RECURRING_TRANSFER_SCHEDULES as RecurringTransferSchedulesDocument,
  CREATE_RECURRING_TRANSFER_SCHEDULE as CreateRecurringTransferScheduleDocument,
  UPDATE_RECURRING_TRANSFER_SCHEDULE as UpdateRecurringTransferScheduleDocument,
  REMOVE_RECURRING_TRANSFER_SCHEDULE as RemoveRecurringTransferScheduleDocument,
  TOGGLE_RECURRING_TRANSFER_SCHEDULE as ToggleRecurringTransferScheduleDocument,
} from './recurringTransfers';

export {
  REFERRAL_CODE_STATUS as ReferralCodeStatusDocument,
  ESTABLISH_REFERRAL_SESSION_FOR_NEW_USERS as EstablishReferralSessionForNewUsersDocument,
  REFERRAL_SUMMARY as ReferralSummaryForCurrentUserDocument,
  CURRENT_REFERRAL_CAMPAIGN as CurrentReferralCampaignDocument,
  REFERRED_SESSION as ReferredSessionDocument,
  OPEN_REFERRER_ACCOUNT as OpenReferrerAccountDocument,
  REFERRER_ACCOUNT_STATUS as ReferrerAccountStatusDocument,
} from './referrals';

export {
  ISSUE_API_CONSUMER_JWT as IssueApiConsumerJwtDocument,
  ISSUE_USER_JWT as IssueUserJwtDocument,
  ISSUE_EMPLOYEE_JWT as IssueEmployeeJwtDocument,
  ISSUE_USER_GHOST_JWT as IssueUserGhostJwtDocument,
  REGISTER_SIGNATURE_AUTHENTICATION_KEY as RegisterSignatureAuthenticationKeyDocument,
} from './session';

export {
  TAX_PAYER as TaxPayerDocument,
  CREATE_TAX_PAYER as CreateTaxPayerDocument,
  UPDATE_TAX_PAYER as UpdateTaxPayerDocument,
  TAX_DOCUMENTS as TaxDocumentsDocument,
  REQUEST_PDF_DOWNLOAD_LINK as RequestPdfDownloadLinkDocument,
} from './tax';

export {
  CREATE_TRANSFER_LINKED_INVESTMENT as CreateTransferLinkedInvestmentDocument,
  GET_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE as GetRecurringFtLinkedInvestmentScheduleDocument,
  CREATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE as CreateRecurringFtLinkedInvestmentScheduleDocument,
  UPDATE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE as UpdateRecurringFtLinkedInvestmentScheduleDocument,
  REMOVE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE as RemoveRecurringFtLinkedInvestmentScheduleDocument,
  TOGGLE_RECURRING_FT_LINKED_INVESTMENT_SCHEDULE as ToggleRecurringFtLinkedInvestmentScheduleDocument,
} from './transferLinkedInvestments';

export {
  CREATE_VERIFIED_FUNDS_TRANSFER as CreateVerifiedFundsTransferDocument,
  CREATE_ACCOUNT_TRANSFER as CreateAccountTransferDocument,
  FUNDS_TRANSFER_TARGETS as FundsTransferTargetsDocument,
  FUNDS_TRANSFER_LIST as FundsTransferListDocument,
  FAILED_FUNDS_TRANSFERS as FailedFundsTransfersDocument,
  GET_AMOUNT_RECENTLY_TRANSFERRED_IN as AmountRecentlyTransferredInDocument,
  FUNDS_TRANSFER_SCHEDULES as FundsTransferSchedulesDocument,
} from './transfers';
