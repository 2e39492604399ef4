import type { TaxPayer } from '@/app/api/records';

export type ProfileParamList = {
  ProfileInformation: undefined;
  UpdatePassword: { email?: string | null } | undefined;
  EditMobilePhone: undefined;
  Security: undefined;
  LegalNotice: undefined;
  NotificationPreferences: undefined;
  SystemSettings: undefined;
  Rewards: undefined;
  RewardsSettings: undefined;
  ReferAFriend: undefined;
  TaxCenter: undefined;
  TaxDocuments: undefined;
  /** The backend gives a tax payer's numbers only masked. */
  TaxInformation: { taxPayer?: TaxPayer | null } | undefined;
};
