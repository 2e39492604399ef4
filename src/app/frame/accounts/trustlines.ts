import { isFuture } from 'date-fns/isFuture';
import { readInstant } from '@/app/ui/format/calendarDay';
import { TrustlineProvider } from '@/app/vocabulary';

interface HasProvider {
  provider?: TrustlineProvider | null;
}

type AccountWith<Trustline> = { trustlines?: readonly Trustline[] | null } | null | undefined;

function trustlinesBy<Trustline extends HasProvider>(
  account: AccountWith<Trustline>,
  providers: TrustlineProvider[],
) {
  return (account?.trustlines ?? []).filter(
    ({ provider }) => provider && providers.includes(provider),
  );
}

/** The account's links to an outside bank, whether or not a bank is on them. */
export function getAchTrustlines<Trustline extends HasProvider>(account: AccountWith<Trustline>) {
  return trustlinesBy(account, [TrustlineProvider.Dwolla, TrustlineProvider.Sandbox]);
}

/** The account's link to the user's outside bank. */
export function getAchTrustline<Trustline extends HasProvider>(account: AccountWith<Trustline>) {
  return getAchTrustlines(account)[0] ?? null;
}

/** The account's link to the platform itself. */
export function getAqTrustline<Trustline extends HasProvider>(account: AccountWith<Trustline>) {
  return trustlinesBy(account, [TrustlineProvider.Alderquay])[0] ?? null;
}

/** Until its probation ends, the backend refuses to change a link's bank, even one that has failed. */
export function isOnProbation(endsOn: string | null | undefined) {
  const end = readInstant(endsOn);
  return end !== undefined && isFuture(end);
}
