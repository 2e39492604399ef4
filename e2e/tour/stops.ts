import type { Backend } from '../../local-backend/createBackend.ts';
import { signedInAs } from '../../local-backend/testing/clientOf.ts';
import { deposit, failTransfer } from '../../local-backend/world/ledger.ts';
import { found } from '../../local-backend/world/refuse.ts';
import { GetPortfolioPerformanceDocument } from '../../src/app/api/generated/operations.ts';
import type { FundsTransferParams } from '../../src/app/frame/drafts/FundsTransferParams.ts';
import type { RootParamList, RouteName } from '../../src/app/frame/navigation/RootParamList.ts';
import {
  SELECTED_ACCOUNT_ID_KEY,
  SIGN_UP_FORM_KEY,
  STORED_FUNDS_TRANSFER_KEY,
  STORED_PRODUCT_INVESTMENT_KEY,
} from '../../src/app/frame/storage/storageKeys.ts';
import type { AppDriver } from '../support/AppDriver.ts';
import { swipeTo } from '../support/scheduleSteps.ts';
import type { Stop } from './Stop.ts';

/** The stacks and tabs, which draw nothing of their own. */
type Container = 'Master' | 'LandingStack' | `Tab${'Navigator' | `${string}Stack`}`;

type Stops = { [Name in Exclude<RouteName, Container>]: Stop<RootParamList[Name]> } & {
  ForceUpdate: Stop;
};

const investorAccount = (backend: Backend) =>
  found(backend.investor('seasoned').accounts[0], 'Account');

const press = (name: string) => (app: AppDriver) => app.button(name).last().click();

function depositDraft(backend: Backend): FundsTransferParams {
  const { id, bankTrustline, internalTrustline } = investorAccount(backend);
  return {
    transferActivityType: 'oneTime',
    amountCents: 125_000,
    fromAccountType: 'external',
    fromAccountDescription: 'Tidewater Savings 4821',
    fromBankAccountId: bankTrustline.bankAccount?.id,
    toAccountType: 'INVESTOR',
    toAccountDescription: 'Investor Account',
    toBankAccountId: internalTrustline.bankAccount.id,
    toAccountId: id,
  };
}

const seasoned = { as: 'seasoned' } satisfies Stop;
const funded = { as: 'funded' } satisfies Stop;
const automatic = { as: 'autoOnly' } satisfies Stop;
const noBank = { as: 'noBank' } satisfies Stop;
const staffBuild = { standIns: { settings: { BETA: 'true' } } } satisfies Stop;

const loanInvestor = {
  ...seasoned,
  stored: (backend) => ({ [SELECTED_ACCOUNT_ID_KEY]: investorAccount(backend).id }),
} satisfies Stop;

const signingUp = {
  from: { screen: 'SignUpFlow' },
  stored: { [SIGN_UP_FORM_KEY]: { email: 'dana@example.com', amountCents: 250_000 } },
} satisfies Stop;
const previewing = {
  ...signingUp,
  standIns: { flags: { IsTryBeforeYouBuyFlowEnabled: true } },
} satisfies Stop;

const onboarding = {
  as: 'onboarding',
  stored: { [SIGN_UP_FORM_KEY]: { isAccredited: true } },
} satisfies Stop;

const verifying = { as: 'kycNotCompleted', from: { screen: 'KycFlow' } } satisfies Stop;

const investing = {
  ...funded,
  from: { screen: 'InvestmentFlow' },
  async approach(app) {
    await press('Continue')(app);
    await app.page.getByRole('radio', { name: '$1,000', exact: true }).click();
  },
} satisfies Stop;

const buyingLoans = {
  ...funded,
  from: { screen: 'ChooseAmount', params: { availableBalanceCents: 250_000 } },
  approach: (app) => app.page.getByTestId('investInput').fill('120000'),
} satisfies Stop;

/** Every screen and flow step. One that is missing here is a type error. */
export const STOPS: Stops = {
  // Frame
  ForceUpdate: { isFirst: true, shows: null, standIns: { minimumBuildNumber: 9999 } },
  MaintenanceMode: {},
  Error: { ...funded, params: { message: 'We could not complete your request.' } },
  TooltipModal: {
    ...funded,
    params: {
      items: [
        { title: 'Money at Work', description: 'What you have invested that is yet to be repaid.' },
        {
          title: 'Recurring Transfers',
          splashImage: 'CALENDAR_LARGE',
          descriptionList: ['Pick an amount', 'Pick a day'],
          cta: true,
        },
      ],
    },
  },

  // Sign-in
  Landing: { isFirst: true },
  LogIn: {},
  ForgotPassword: {},
  PostLoginLoading: {
    ...funded,
    isFirst: true,
    isWaitingPage: true,
    prepare: (backend) => backend.hold('Accounts'),
  },
  MfaVerification: {
    params: {
      mfaMutationType: 'login',
      mfaAttemptId: '1',
      obfuscatedChannelAddress: '142',
    },
  },
  ContactInformationVerification: { as: 'unverifiedContact', isFirst: true },
  SecretScreen: staffBuild,
  AssumeIdentity: staffBuild,
  SecretScreenSandbox: staffBuild,
  SandboxA: staffBuild,
  SandboxB: staffBuild,

  // Sign-up
  SignUpFlow: { shows: 'SignUpContactInformation' },
  SignUpProjectionOptIn: previewing,
  SignUpProjectionChooseAmount: previewing,
  SignUpProjectionDisplay: previewing,
  SignUpContactInformation: {
    ...signingUp,
    standIns: { flags: { ShowSignUpPhoneVerification: true } },
  },
  SignUpContactInformationVerification: signingUp,
  SignUpCreateAccount: signingUp,

  // Onboarding
  OnboardingFlow: { ...onboarding, isFirst: true, shows: 'OnboardingIndividualOrBusiness' },
  InternationalLanding: { as: 'international' },
  OnboardingIndividualOrBusiness: onboarding,
  OnboardingAccredited: onboarding,
  OnboardingAccreditedInvestorSignature: onboarding,
  OnboardingLocation: onboarding,
  OnboardingReferralCode: onboarding,
  OnboardingLinkBankAccount: onboarding,
  OnboardingInvestmentAmount: onboarding,
  OnboardingInvestmentConfirmation: {
    ...automatic,
    from: { screen: 'OnboardingFlow', params: { screen: 'OnboardingInvestmentAmount' } },
    approach: (app) => app.page.getByRole('radio', { name: '$2,500', exact: true }).click(),
    enter: press('Continue'),
  },
  InvestorCreateAccountSuccess: { as: 'newcomer' },

  // Identity
  KycFlow: { as: 'kycInformationRequired', isFirst: true, shows: 'VerifyInfo' },
  VerifyInfo: { as: 'kycNotCompleted' },
  VerifyAddress: verifying,
  VerifyBusiness: { ...verifying, as: 'business' },
  VerifyIdentityPending: { as: 'kycPending' },
  KycIdentityVerified: funded,
  ExistingUserConfirmation: funded,
  KycDocumentationRequiredFlow: {
    as: 'kycDocumentationRequired',
    isFirst: true,
    shows: 'AdditionalInfo',
  },
  AdditionalInfo: { as: 'kycDocumentationRequired' },
  UploadImage: { as: 'kycDocumentationRequired' },
  PendingCustomerCreation: { as: 'kycPending' },
  OnboardingAccountError: { as: 'kycBroken' },

  // Bank accounts
  ManageBankAccounts: seasoned,
  LinkBankAccount: noBank,
  LinkMicroDeposit: noBank,
  VerifyDeposits: { as: 'microDepositsPosted' },
  Lockout: { as: 'microDepositsPosted' },
  LinkBankSuccess: funded,
  PendingBankAccount: { as: 'bankWaiting' },
  BankLinkError: noBank,
  BankError: { as: 'bankBroken' },

  // Money movement
  TransferFlow: { ...funded, shows: 'TransferFunds' },
  MoveFundsFlow: { ...funded, shows: 'MoveFundsInitiation' },
  TransferOptions: seasoned,
  TransferFunds: {
    ...seasoned,
    params: { initialAmountCents: 125_000 },
    // A withdrawal, so that the form says how much may leave the account.
    stored(backend) {
      const fromBankAccountId = investorAccount(backend).internalTrustline.bankAccount.id;
      return { [STORED_FUNDS_TRANSFER_KEY]: { fromBankAccountId } };
    },
  },
  RecurringTransfers: funded,
  MoveFundsInitiation: seasoned,
  MoveFunds: { ...funded, params: { initialAmountCents: 125_000 } },
  TransferConfirmation: {
    ...seasoned,
    stored: (backend) => ({ [STORED_FUNDS_TRANSFER_KEY]: depositDraft(backend) }),
  },
  FundsTransferSuccess: {
    ...funded,
    params: { transactionId: '48213', transactionAmountInCents: 125_000 },
  },
  TransferPushNotificationPrompt: { ...funded, standIns: { pushPermission: 'undecided' } },
  TransferHistory: loanInvestor,
  TransfersAndInvestments: seasoned,

  // Investing
  InvestmentFlow: { ...funded, shows: 'InvestmentProductChoice' },
  InvestmentProductChoice: seasoned,
  InvestmentAmount: { ...funded, from: investing.from, enter: press('Continue') },
  InvestmentConfiguration: { ...investing, enter: press('Continue') },
  InvestmentVerification: {
    ...investing,
    async approach(app) {
      await investing.approach(app);
      await press('Continue')(app);
      await app.button(/^Pay with:, Tidewater Savings/).waitFor();
    },
    enter: press('Continue'),
  },
  RecurringInvestmentEdit: {
    ...seasoned,
    from: { screen: 'TransfersAndInvestments' },
    enter: (app) => swipeTo(app, app.page.getByTestId('recurringInvestmentSchedule0'), 'Edit'),
  },
  InvestmentSuccess: {
    ...funded,
    isSeenOnce: true,
    stored: { [STORED_PRODUCT_INVESTMENT_KEY]: { amountCents: 100_000 } },
  },
  CorbelProductDetails: { ...automatic, params: { showBottomChart: true } },
  CorbelDisbursementHistory: automatic,
  CorbelUpgradeModal: { as: 'autoBeforeCorbel' },
  AQ3Settings: { as: 'autoPaused' },
  AQ3CreateAccountSuccess: { as: 'newcomer' },
  AutoInvestorAccountRunHistory: { as: 'autoBeforeCorbel' },
  ChooseAmount: { ...funded, params: { availableBalanceCents: 250_000 } },
  ChooseRisk: { ...buyingLoans, enter: press('Continue') },
  ReviewAndPurchaseInvestments: {
    ...buyingLoans,
    async approach(app) {
      await buyingLoans.approach(app);
      await press('Continue')(app);
    },
    enter: press('Select Moderate'),
  },
  InvestingComplete: { ...funded, params: { investingAmountCents: 120_000 } },

  // Profile
  TabProfileMenu: seasoned,
  ProfileInformation: funded,
  UpdatePassword: funded,
  EditMobilePhone: funded,
  Security: funded,
  NotificationPreferences: seasoned,
  SystemSettings: funded,
  LegalNotice: funded,
  TaxCenter: seasoned,
  TaxDocuments: seasoned,
  TaxInformation: seasoned,
  ReferAFriend: funded,
  Rewards: seasoned,
  RewardsSettings: seasoned,

  // Dashboard
  Dashboard: { ...loanInvestor, isFirst: true },
  AccountTransactions: loanInvestor,
  Earnings: loanInvestor,
  Repayments: loanInvestor,
  Projection: loanInvestor,
  Portfolio: { as: 'autoBeforeCorbel' },
  PortfolioDetails: {
    ...loanInvestor,
    params: async (backend) => ({
      data: await signedInAs(backend, 'seasoned').send(GetPortfolioPerformanceDocument, {
        accountSecureId: investorAccount(backend).id,
      }),
    }),
  },
  LroDashboard: loanInvestor,
  LroPortfolio: loanInvestor,
  LroInvestmentHistory: loanInvestor,
  PropertyDetails: {
    ...funded,
    params: (backend) => ({ loanId: found(backend.world.loans[0], 'Loan').id }),
  },
  IndexDashboard: {
    as: 'corbelOnly',
    prepare(backend) {
      const [account] = backend.investor('corbelOnly').accounts;
      failTransfer(deposit(found(account, 'Account'), 50_000));
    },
  },
  CorbelInvestmentHistory: { as: 'corbelOnly' },
};
