import { settings } from '@/platform/settings';

export const AppConstants = {
  /** The largest single transfer that the payment provider accepts: one million dollars. */
  MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS: 100_000_000,
  /** The least that a recurring transfer moves, whether or not it is invested. */
  MINIMUM_RECURRING_TRANSFER_CENTS: 1_000,
  /** The smallest investment in loans. Every other is a multiple of it. */
  MINIMUM_INVESTMENT_CENTS: 1_000,
  /** Sent with a taxpayer's address. */
  COUNTRY_CODE: 'USA',
  /** The backend wants a zip code for every country. This one stands for none. */
  PLACEHOLDER_ZIP_CODE: '00000',
  /** Height over width of a loan's header photo. */
  IMAGE_RATIO: 25 / 36,
  /** A bare e-mail address, without "mailto:". */
  AQ_SUPPORT_URL: settings.SUPPORT_EMAIL,
  AQ_SUPPORT_PHONE: settings.SUPPORT_PHONE,
  AQ_SUPPORT_FAQ_URL: settings.HELP_CENTER_URL,
  INTERNATIONAL_FAQ_URL: settings.INTERNATIONAL_FAQ_URL,
  IOS_APP_URL: settings.IOS_APP_URL,
  ANDROID_APP_URL: settings.ANDROID_APP_URL,
} as const;
