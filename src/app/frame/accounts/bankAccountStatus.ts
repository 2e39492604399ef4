import {
  BankAccountState,
  BankAccountStatus,
  BankAccountVerificationLevel,
} from '@/app/vocabulary';

interface BankAccountFacts {
  __typename?: string;
  state?: BankAccountState | null;
  verificationLevel?: BankAccountVerificationLevel | null;
  microDepositsPosted?: boolean | null;
}

const STATUS_BY_STATE: Partial<Record<BankAccountState, BankAccountStatus>> = {
  [BankAccountState.Provisioning]: BankAccountStatus.Provisioning,
  [BankAccountState.PendingProcessing]: BankAccountStatus.Waiting,
  [BankAccountState.PendingCustomerCreation]: BankAccountStatus.Waiting,
  [BankAccountState.PendingVerification]: BankAccountStatus.Waiting,
  [BankAccountState.Committed]: BankAccountStatus.Waiting,
  [BankAccountState.Authoring]: BankAccountStatus.Waiting,
  [BankAccountState.Created]: BankAccountStatus.Waiting,
  [BankAccountState.Verified]: BankAccountStatus.Waiting,
  [BankAccountState.Approved]: BankAccountStatus.Waiting,
  [BankAccountState.Active]: BankAccountStatus.Active,
  [BankAccountState.VerificationRequired]: BankAccountStatus.NeedsUnlink,
  [BankAccountState.Archived]: BankAccountStatus.NeedsUnlink,
  [BankAccountState.PendingArchival]: BankAccountStatus.NeedsUnlink,
  [BankAccountState.Broken]: BankAccountStatus.NeedsUnlink,
  [BankAccountState.Suspended]: BankAccountStatus.ContactSupport,
  [BankAccountState.PendingReview]: BankAccountStatus.ContactSupport,
};

/** Null without a trustline, and for a bank account that the payment provider does not hold. */
export function bankAccountStatus(
  trustline: { bankAccount?: BankAccountFacts | null } | null | undefined,
): BankAccountStatus | null {
  if (!trustline) return null;
  if (!trustline.bankAccount) return BankAccountStatus.ReadyToLink;

  const { __typename, state, verificationLevel, microDepositsPosted } = trustline.bankAccount;
  if (__typename !== 'DwollaBankAccount') return null;

  const isBeingVerified =
    state === BankAccountState.PendingVerification || state === BankAccountState.PendingProcessing;
  if (isBeingVerified && verificationLevel === BankAccountVerificationLevel.Microdeposits) {
    return microDepositsPosted
      ? BankAccountStatus.PendingMicroDepositVerification
      : BankAccountStatus.PendingMicroDepositCreation;
  }
  return (state && STATUS_BY_STATE[state]) ?? BankAccountStatus.Unknown;
}

/** Linked, but not active yet. */
export function isSettingUp(status: BankAccountStatus | null | undefined) {
  return status === BankAccountStatus.Waiting || status === BankAccountStatus.Provisioning;
}

export function isBankAccountPending(state: BankAccountState | null | undefined) {
  if (!state) return false;
  return (
    state === BankAccountState.PendingMicrodepositCreation || isSettingUp(STATUS_BY_STATE[state])
  );
}
