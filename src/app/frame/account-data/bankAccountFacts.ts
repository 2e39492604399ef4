import type { BankAccountInfo } from '@/app/api/records';
import { AccountTypeName, BankAccountStatus, KycState, strings } from '@/app/vocabulary';
import { bankAccountStatus, isSettingUp } from '../accounts/bankAccountStatus';
import { getAchTrustline, isOnProbation } from '../accounts/trustlines';

/** The least first transfer, for an account that names none. */
export const USUAL_MINIMUM_DOLLARS = 10;

const UNNAMED_BANK_ACCOUNT = 'My Bank Account';
const LARGEST_TRANSFER_WITHOUT_KYC_CENTS = 500_000;

const STATUS_DESCRIPTIONS: Partial<Record<BankAccountStatus, string>> = {
  [BankAccountStatus.Waiting]: strings.ERROR.BANK_ACCOUNT_NOT_ACTIVE,
  [BankAccountStatus.Unknown]: strings.ERROR.CONTACT_SUPPORT,
  [BankAccountStatus.ContactSupport]: strings.ERROR.CONTACT_SUPPORT,
  [BankAccountStatus.NeedsUnlink]: strings.ERROR.BANK_ACCOUNT_NEEDS_UNLINK,
  [BankAccountStatus.ReadyToLink]: strings.ERROR.BANK_READY_TO_LINK,
};

function kycFacts(kycState: KycState | null) {
  return {
    kycState,
    kycPending: kycState === KycState.Pending,
    kycBroken: kycState === KycState.Broken,
    needsMoreInformation: kycState === KycState.InformationRequired,
    needsDocuments: kycState === KycState.DocumentationRequired,
    shouldForceKyc: (transfer: { amountCents?: number | null } | null | undefined) =>
      kycState !== KycState.ActiveHasCompletedKyc &&
      (transfer?.amountCents ?? 0) > LARGEST_TRANSFER_WITHOUT_KYC_CENTS,
  };
}

function statusFacts(status: BankAccountStatus | null, allowsPendingBankAccount: boolean) {
  const isActive = status === BankAccountStatus.Active;
  return {
    bankAccountStatus: status,
    bankAccountStatusDescription: (status && STATUS_DESCRIPTIONS[status]) ?? null,
    isActive,
    isProvisioning: status === BankAccountStatus.Provisioning,
    bankAccountPending: status === BankAccountStatus.Waiting,
    noBankAccountLinked: status === BankAccountStatus.ReadyToLink,
    hasBankAccountIssue: status === BankAccountStatus.NeedsUnlink,
    isMicroDepositPending:
      status === BankAccountStatus.PendingMicroDepositCreation ||
      status === BankAccountStatus.PendingMicroDepositVerification,
    /** Linked, and usable soon. */
    isBeingLinked: isSettingUp(status),
    canInitiateFundsTransfer: isActive || (allowsPendingBankAccount && isSettingUp(status)),
  };
}

/** What screens want to know about an account's link to the user's outside bank. */
export function bankAccountFacts(
  account: BankAccountInfo | null,
  allowsPendingBankAccount: boolean,
) {
  const trustline = getAchTrustline(account);
  const bankAccount = trustline?.bankAccount;
  const isLegacy = account?.type === AccountTypeName.InvestorZaziv;

  return {
    account,
    isFirstFundsTransfer: account?.isFirstFundsTransfer,
    minimumFirstTransferAmountDollars: account?.minimumFirstTransferAmountDollars,
    trustlineId: trustline?.id ?? null,
    achTrustlineId: trustline?.id ?? null,
    achBankAccountId: bankAccount?.id ?? null,
    achBankAccountState: bankAccount?.state ?? null,
    achDescriptiveName: bankAccount?.descriptiveName ?? UNNAMED_BANK_ACCOUNT,
    weeklyTransferInLeftCents:
      bankAccount?.__typename === 'DwollaBankAccount'
        ? bankAccount.weeklyTransferInLeftCents
        : null,
    isBankAccountRegistered: Boolean(bankAccount),
    isOnProbation: isOnProbation(trustline?.bankAccountProbationEndsOn),
    ...kycFacts(account?.owner?.kycState ?? null),
    ...statusFacts(
      isLegacy ? BankAccountStatus.Active : bankAccountStatus(trustline),
      allowsPendingBankAccount,
    ),
  };
}
