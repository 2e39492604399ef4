export const DEMO_PASSWORD = 'Harbor-Lantern-42!';

/** Passes every second-factor, e-mail and SMS check. */
export const DEMO_CODE = '246810';

/** What every bank linked by its numbers receives. They may be entered in either order. */
export const DEMO_MICRO_DEPOSIT_CENTS = [7, 12];

/** Referral codes that belong to a promotion and not to an investor. */
export const DEMO_PROMO_CODE = 'harbor50';
export const DEMO_EXPIRED_PROMO_CODE = 'spring25';
