export const DEMO_PASSWORD = 'Harbor-Lantern-42!';

/** Passes every second-factor, e-mail and SMS check. */
export const DEMO_CODE = '246810';
