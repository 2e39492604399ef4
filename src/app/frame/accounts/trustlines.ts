import { TrustlineProvider } from '@/app/vocabulary';

interface HasProvider {
  provider?: TrustlineProvider | null;
}

type AccountWith<Trustline> =
  { trustlines?: readonly (Trustline | null)[] | null } | null | undefined;

function firstTrustline<Trustline extends HasProvider>(
  account: AccountWith<Trustline>,
  providers: TrustlineProvider[],
) {
  const matches = (trustline: Trustline | null) =>
    providers.some((provider) => provider === trustline?.provider);
  return account?.trustlines?.find(matches) ?? null;
}

/** The account's link to the user's outside bank. */
export function getAchTrustline<Trustline extends HasProvider>(account: AccountWith<Trustline>) {
  return firstTrustline(account, [TrustlineProvider.Dwolla, TrustlineProvider.Sandbox]);
}

/** The account's link to the platform itself. */
export function getAqTrustline<Trustline extends HasProvider>(account: AccountWith<Trustline>) {
  return firstTrustline(account, [TrustlineProvider.Alderquay]);
}
