import type * as Schema from '../generated/schema.ts';

// A record's fields carry the schema's names where they can, so most need no resolver.

export type World = {
  /** The users met so far. A seeded investor joins on first use; `findUser` sees them all. */
  users: User[];
  findUser(matches: (user: User) => boolean): User | undefined;
  addUser(details: UserDetails): User;
  loans: Loan[];
  corbel: Security & Schema.Reit;
  /** The index product that came before the Corbel REIT. It is closed to new money. */
  indexCohort: Security & Omit<Schema.JuniperIndex, '__typename'>;
  configuration: Record<string, string>;
  referralCampaign: Schema.ReferralCampaign | null;
  uploads: Upload[];
  contactVerifications: ContactVerification[];
  usedAntiAbuseTokens: Set<string>;
};

export type UserDetails = Pick<User, 'firstName' | 'lastName' | 'email' | 'password'> &
  Partial<Omit<User, 'id'>>;

export type User = {
  id: string;
  uuid: string;
  firstName: string;
  lastName: string;
  /** Null for someone who signed up with a phone number. */
  email: string | null;
  phoneNumberE164: string | null;
  password: string;
  wrongPasswords: number;
  /** The public keys for biometric log-in, by device. */
  signatureKeys: Map<string, string>;
  isLocked: boolean;
  isStaff: boolean;
  isOnboarding: boolean;
  accredited: boolean;
  emailVerified: boolean;
  smsVerified: boolean;
  mfaEnabled: boolean;
  mfaAttempts: MfaAttempt[];
  kycState: Schema.KycState;
  address: Schema.Address;
  customer: Customer;
  accounts: Account[];
  primaryAccountSecureId: string | null;
  /** Oldest first, over all accounts and in every state. */
  transfers: FundsTransfer[];
  schedules: Schedule[];
  uiInteractions: Schema.UiInteraction[];
  termsAcceptances: Schema.TermsAndConditionsAcceptance[];
  pushConfiguration: Schema.PushNotificationSubscriptionConfiguration | null;
  affiliateEvents: Schema.AffiliateEventName[];
  referralCode: string;
  /** Set once the user has entered someone else's code. */
  referralSessionId?: string;
  pendingReferrals: Schema.PendingReferral[];
  redeemedRewards: RedeemedReward[];
  /** A user should have one at most. A second is kept, so that a test can see it. */
  taxPayers: TaxPayer[];
  pdfDocuments: PdfDocument[];
  createdAt: Date;
  updatedAt: Date;
  recordCount: number;
  upcoming: UpcomingChange[];
};

type UpcomingChange = { seconds: number; dueAt?: number; apply(): void };

export type MfaAttempt = Schema.MfaAttempt & {
  isForLogIn: boolean;
  createdAt: Date;
  /** A passed attempt lets one change through. */
  isSpent?: boolean;
};

export type ContactVerification = {
  secureId: string;
  secureToken: string;
  type: Schema.ContactInformationTypeName;
  value: string;
  verified: boolean;
  /** Null during sign-up, before there is a user. */
  owner: User | null;
  /** When each code went out. Only the last one counts. */
  sentAt: Date[];
  wrongCodes: number;
};

export type Customer = {
  __typename: 'DwollaCustomer' | 'OtherCustomer';
  id: string;
  owner: User;
  category: Schema.CustomerCategory;
  address: Schema.Address;
};

type RedeemedReward = Omit<Schema.RedeemedReward, 'rewardedAccount'> & { rewardedAccount: Account };

export type TaxPayer = Omit<Schema.TaxPayer, 'account'>;

type PdfDocument = {
  __typename: 'PdfTaxForm' | 'OnDemandTaxSnapshot';
  id: string;
  type: Schema.PdfDocumentTypeName;
  name: string;
  taxYear: number;
  account: Account;
};

export type Account = {
  /** The secure id. */
  id: string;
  unsecureId: string;
  type: Schema.AccountTypeName;
  nickname: string;
  owner: User;
  createdAt: Date;
  internalTrustline: Trustline & { bankAccount: BankAccount };
  /** Its `bankAccount` is null until a bank is linked. */
  bankTrustline: Trustline;
  /** Oldest first. Only `ledger.ts` writes to it. */
  ledger: LedgerEntry[];
  investments: Investment[];
  autoInvestorAccountConfig: Schema.AccountConfig | null;
  runs: AutoInvestorRun[];
  transferInvestPromotion: Schema.TransferInvestPromotion | null;
};

export type Trustline = {
  id: string;
  provider: Schema.TrustlineProvider;
  state: string;
  bankAccount: BankAccount | null;
  bankAccountProbationEndsOn: Date | null;
};

export type BankAccount = {
  __typename: 'DwollaBankAccount' | 'AlderquayInvestorAccount';
  id: string;
  owner: User;
  state: Schema.BankAccountState;
  accountType: string;
  bankName: string;
  descriptiveName: string;
  last4Digits: string;
  verificationLevel: Schema.BankAccountVerificationLevel;
  microDepositsPosted: boolean;
  verificationAttempts: number;
  bankAccountFeatures: Schema.BankAccountFeature[];
};

export type LedgerEntry = {
  id: string;
  kind: 'deposit' | 'withdrawal' | 'move' | 'purchase' | 'repayment' | 'reward';
  at: Date;
  /** The change in the account's cash: negative for money out. */
  cents: number;
  description: string;
  transfer?: FundsTransfer;
  investment?: Investment;
};

/** `cents` is the principal plus the interest. The interest is what is left after the fee. */
export type Repayment = LedgerEntry & {
  investment: Investment;
  principalCents: number;
  interestCents: number;
  feeCents: number;
};

export type FundsTransfer = {
  id: string;
  transactionNumber: string;
  /** Where a deposit arrives, and where anything else leaves. */
  account: Account;
  direction: 'in' | 'out' | 'internal';
  state: Schema.FundsTransferState;
  amountCents: number;
  fromBankAccount: BankAccount;
  toBankAccount: BankAccount;
  /** The investment that this deposit pays for. */
  investment?: Investment;
  createdAt: Date;
  updatedAt: Date;
};

export type Schedule = {
  id: string;
  account: Account;
  amountCents: number;
  interval: Schema.RecurringTransferScheduleInterval;
  source: BankAccount;
  destination: BankAccount;
  /** yyyy-MM-dd */
  scheduleStartOn: string;
  /** Set when each transfer is invested on arrival. */
  targetSecurity: Security | null;
  createdAt: Date;
  updatedAt: Date;
  pausedAt: Date | null;
  removedAt: Date | null;
};

export type Security = {
  __typename: 'RealEstateLoan' | 'Reit' | 'GeneralizedSecurity';
  id: string;
  type: Schema.SecurityTypeName;
  subtype: Schema.SecuritySubtypeName;
  name: string;
  rate: number;
  termMonths: number;
  amountMaxInvestmentCents: number;
  soldCents: number;
  closesAt: Date;
};

export type Loan = Security & Schema.RealEstateLoan & { rating: string; maturesAt: Date };

export type Investment = {
  id: string;
  account: Account;
  security: Security;
  /** A pending investment has been paid for, and can still be cancelled. */
  state: 'PENDING' | 'ACTIVE' | 'REPAID' | 'CANCELLED';
  purchaseAmountCents: number;
  purchasedAt: Date;
  repaidAt: Date | null;
  /** Its own entries of the account's ledger. */
  repayments: Repayment[];
};

export type AutoInvestorRun = { id: string; createdAt: Date; investments: Investment[] };

type Upload = {
  owner: User;
  bucket: string;
  key: string;
  mimeType: string;
  signature: string;
  /** Set once the image has arrived. */
  etag?: string;
  isBlurred?: boolean;
  isRegistered?: boolean;
};
