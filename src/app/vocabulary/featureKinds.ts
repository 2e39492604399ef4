import type { ValueOf } from './ValueOf';

/** What a pending money movement is for. Stored on the device with the pending transfer. */
export const TransferActivityType = {
  OneTime: 'oneTime',
  ScheduleRecurringTransfer: 'ScheduleRecurringTransfer',
  CancelRecurring: 'cancelRecurring',
  EditRecurring: 'editRecurring',
} as const;
export type TransferActivityType = ValueOf<typeof TransferActivityType>;

/** Offered beside the recurring intervals. Stored on the device with the pending investment. */
export const SingleTransferScheduleInterval = {
  OneTime: 'ONE_TIME',
} as const;
export type SingleTransferScheduleInterval = ValueOf<typeof SingleTransferScheduleInterval>;

/** The range tabs of the earnings charts, in order. The values are the tabs' labels. */
export const RepaymentHistoryRange = {
  ThisWeek: 'This Week',
  ThisMonth: 'MTD',
  ThisYear: 'YTD',
  AllTime: 'All Time',
} as const;
export type RepaymentHistoryRange = ValueOf<typeof RepaymentHistoryRange>;

/** Loan grades, in the order in which they are always shown. */
export const Grade = {
  A: 'A',
  B: 'B',
  C: 'C',
  D: 'D',
  E: 'E',
  F: 'F',
  G: 'G',
} as const;
export type Grade = ValueOf<typeof Grade>;

/** The identity documents offered for upload. The values are their labels. */
export const ImageTypeRadioButton = {
  DriversLicense: 'Driver’s License',
  Passport: 'Passport',
  StateIDCard: 'State ID Card',
} as const;
export type ImageTypeRadioButton = ValueOf<typeof ImageTypeRadioButton>;

/** What the app makes of a linked bank account's state. Never stored or sent. */
export const BankAccountStatus = {
  Provisioning: 'Provisioning',
  Active: 'Active',
  Waiting: 'Waiting',
  NeedsUnlink: 'NeedsUnlink',
  ReadyToLink: 'ReadyToLink',
  ContactSupport: 'ContactSupport',
  Suspended: 'Suspended',
  PendingMicroDepositCreation: 'PendingMicroDepositCreation',
  PendingMicroDepositVerification: 'PendingMicroDepositVerification',
  Unknown: 'Unknown',
} as const;
export type BankAccountStatus = ValueOf<typeof BankAccountStatus>;
