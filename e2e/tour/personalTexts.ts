import type { Backend } from '../../local-backend/createBackend.ts';

const AMOUNT = /\$\d[\d,]*(\.\d+)?( USD)?/g;
const DAY = /\b\d\d?(, \d{4}|\/\d\d?\/\d\d(\d\d)?)\b/;

/** What everybody reads: presets, limits, fees and the reward for a referral. */
const COMMON_AMOUNT = /^\$(0\.02|1|10|50|100|200|500|1,000|2,500|5,000|10,000|[15],000\.00 USD)$/;

/** The texts that session replay would record, though they hold something of an investor's own. */
export function personalTexts(unmasked: string[], { world }: Backend) {
  const personal = world.users
    .flatMap((user) => [
      user.firstName,
      user.lastName,
      user.email,
      user.phoneNumberE164?.slice(-4),
      user.address.address1,
      ...user.accounts.flatMap(({ bankTrustline: { bankAccount } }) => [
        bankAccount?.bankName,
        bankAccount?.last4Digits,
      ]),
    ])
    .filter(Boolean);
  const anyOfThem = new RegExp(`\\b(${personal.join('|')})\\b`);

  return unmasked.filter((text) => {
    const amounts = text.match(AMOUNT) ?? [];
    const hasOwnAmount = amounts.some((amount) => !COMMON_AMOUNT.test(amount));
    return hasOwnAmount || DAY.test(text) || anyOfThem.test(text);
  });
}
