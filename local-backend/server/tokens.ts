import { createHmac } from 'node:crypto';

// It guards made-up data only. It is fixed so that a token held by the app outlives a restart.
const SIGNING_KEY = 'local-backend';

const LIFETIME_SECONDS = { consumer: 86_400, user: 86_400, staff: 600 };

type TokenKind = keyof typeof LIFETIME_SECONDS;
type Claims = { kind: TokenKind; sub?: string; exp: number };

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
const sign = (content: string) =>
  createHmac('sha256', SIGNING_KEY).update(content).digest('base64url');

export function issueToken(
  kind: TokenKind,
  userId?: string,
  lifetimeSeconds = LIFETIME_SECONDS[kind],
): string {
  const claims: Claims = {
    kind,
    sub: userId,
    exp: Math.floor(Date.now() / 1000) + lifetimeSeconds,
  };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${sign(content)}`;
}

/** The `Jwt` record of a payload. */
export const jwtRecord = (kind: TokenKind, userId?: string) => ({
  jwt: issueToken(kind, userId),
  tokenType: 'Bearer',
});

/** Nothing for a token that is forged or has expired. */
export function readToken(token: string): Claims | undefined {
  const [header, payload = '', signature] = token.split('.');
  if (signature !== sign(`${header}.${payload}`)) return undefined;
  const claims: Claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  return claims.exp * 1000 > Date.now() ? claims : undefined;
}
