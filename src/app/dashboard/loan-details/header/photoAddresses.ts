import type { Loan } from '../Loan';

const WEB_SCHEME = /^https?:/i;
const ANY_SCHEME = /^[a-z][a-z\d+.-]*:/i;

/** A web address to load, or "". The backend leaves the scheme off most of them. */
function parseUrl(value: string | null | undefined) {
  const address = value?.trim() ?? '';
  if (WEB_SCHEME.test(address)) return address;
  return !address || ANY_SCHEME.test(address) ? '' : `https:${address}`;
}

/** The cover, then the other photos. */
export function photoAddresses({ coverImageUrl, propertyPhotos }: Loan) {
  const photos = propertyPhotos?.map(({ url }) => url) ?? [];
  return [coverImageUrl, ...photos].map(parseUrl).filter(Boolean);
}
