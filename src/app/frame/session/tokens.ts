import { jwtDecode } from 'jwt-decode';
import { serverNow } from '@/app/frame/client/serverClock';

const BEARER = 'Bearer ';

export function withBearerPrefix(token: string) {
  return token.startsWith(BEARER) ? token : BEARER + token;
}

/** A token whose expiry cannot be read counts as expired. */
export function hasExpired(token: string, now = serverNow()) {
  try {
    const { exp } = jwtDecode(token);
    return typeof exp !== 'number' || now > exp * 1000;
  } catch {
    return true;
  }
}
