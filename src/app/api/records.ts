// Short names for the records that answers carry. Each has just the fields that its document asks for.

import type * as Api from './generated/operations';

type Item<List extends readonly unknown[] | null> = NonNullable<NonNullable<List>[number]>;
type Field<Parent, Key extends keyof NonNullable<Parent>> = NonNullable<NonNullable<Parent>[Key]>;

export type MfaAttempt = Api.MfaAttemptFragment;

// User and accounts
export type User = Field<Api.AccountsQuery, 'fetchUserByClient'>;
export type Account = Item<User['myAccounts']>;
type TransferInvestPromotion = Field<Account, 'transferInvestPromotion'>;
export type TransferInvestPromo = Field<TransferInvestPromotion, 'transferInvestPromo'>;
export type StartPageAccountSummary = Api.StartPageAccountSummaryFragment;
export type OnboardingNextSteps = Field<Api.OnboardingNextStepsQuery, 'onboardingNextSteps'>;

// Bank accounts
export type Trustline = Api.TrustlineFragment;
export type BankAccountInfo = Field<Api.BankAccountInfoQuery, 'account'>;
export type MarlowAccount = Item<Api.MarlowAccountsQuery['accounts']>;
export type MarlowBankAccount = Field<Item<MarlowAccount['trustlines']>, 'bankAccount'>;

// Transfers
type FundsTransferList = Field<Api.FundsTransferListQuery, 'fundsTransferList'>;
export type FundsTransfer = Item<FundsTransferList['fundsTransfers']>;
export type FailedFundsTransfer = Item<Api.FailedFundsTransfersQuery['fundsTransfers']>;
export type FundsTransferTarget = Item<Api.FundsTransferTargetsQuery['fundsTransferTargets']>;
export type FundsTransferToTarget = Item<FundsTransferTarget['toTargets']>;
export type RecurringTransferSchedule = Api.RecurringTransferScheduleFragmentFragment;
export type RecurringInvestmentSchedule = Api.RecurringFtLinkedTransferScheduleFragmentFragment;

// Investing
export type SecurityOffering = Item<Api.AvailableReitQuery['corbelPortfolioV2']>;
export type JuniperIndex = Field<Api.JuniperIndexQuery, 'juniperIndex'>;
export type RealEstateLoan = Extract<
  Api.SingleLroQuery['securityV2'],
  { __typename: 'RealEstateLoan' }
>;
export type PredefinedInvestmentStrategy = Item<
  Api.PredefinedInvestmentStrategyQuery['predefinedInvestmentStrategies']
>;
type PickedLoan = Item<PredefinedInvestmentStrategy['pickedLoans']>;
/** A loan that a strategy picked, with the part of the amount that goes into it. */
export type StrategyLoan = Field<PickedLoan, 'loan'> & Pick<PickedLoan, 'investingAmountCents'>;
export type AutoInvestorAccountRun = Item<
  Field<
    Api.AutoInvestorAccountRunCollectionQuery['autoInvestorAccountRunCollection'],
    'autoInvestorAccountRuns'
  >
>;

// Portfolio and earnings
export type DailyInvestmentGroup = Item<
  Field<
    Api.DailyInvestmentGroupCollectionQuery['dailyInvestmentGroupCollection'],
    'dailyInvestmentGroups'
  >
>;
export type Investment = Item<DailyInvestmentGroup['investments']>;
export type DailyCorbelDisbursementGroup = Item<
  Field<
    Api.DailyCorbelDisbursementGroupCollectionQuery['dailyCorbelDisbursementGroupCollection'],
    'dailyCorbelDisbursementGroups'
  >
>;
export type Transaction = Item<
  Field<Api.GetTransactionHistoryQuery['transactionHistory'], 'transactions'>
>;
export type RepaidInvestment = Api.RepaymentFragment;
export type InvestorSummaryRollup = Api.MonthlyRepaymentFragment;
export type DisbursementsSummary = Api.DisbursementsSummaryFragment;

// Referrals, tax and preferences
export type ReferralSummary = Field<
  Api.ReferralSummaryForCurrentUserQuery,
  'referralSummaryForCurrentUser'
>;
export type PendingReferral = Item<ReferralSummary['pendingReferrals']>;
export type RedeemedReward = Item<ReferralSummary['redeemedRewards']>;
export type ReferralCampaign = Field<Api.CurrentReferralCampaignQuery, 'currentReferralCampaign'>;
export type TaxPayer = Api.TaxPayerFragment;
export type PdfDocument = Item<Field<Api.TaxDocumentsQuery['pdfDocuments'], 'pdfDocuments'>>;
export type UiInteraction = Item<Api.GetUiInteractionsQuery['uiInteractions']>;
