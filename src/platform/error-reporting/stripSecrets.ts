const STRIPPED = '[stripped]';

// Names are matched as snake_case words, so that "ein" finds `obfuscatedEin` but not `being`.
const SECRET_NAME = new RegExp(
  '(^|_)(' +
    [
      'passwords?|passcode|pin|otp|secret|authorization|cookie',
      'tokens?|jwt|signature|signed|salt|nonce|digest|fingerprint',
      '(mfa|verification|security)_code',
      'ssn|ein|tin|social_security|tax(payer)?_(id|identification|number)',
      'dob|birth(day|date)?',
      '(account|routing)_number|amount_?[12]',
      'presigned|upload_url',
    ].join('|') +
    ')(_|$)',
);

const SECRET_IN_TEXT = [
  /Bearer\s+\S+/g,
  /eyJ[\w-]*\.[\w-]+\.[\w-]*/g,
  /\b\d{3}-\d{2}-\d{4}\b/g,
  // A signed address is a credential, and its query is what makes it one.
  /(?<=https?:\/\/[^\s?"']+\?)[^\s"']+/g,
];

// `password: "…"` and `\"password\":\"…\"`, as a server echoes the input that it refused.
const NAMED_VALUE = /\b(\w+)(\\*"?\s*:\s*)(\\+".*?\\+"|"(?:[^"\\]|\\.)*"|\d+)/g;

/** A shorter value would also match harmless text. */
const SHORTEST_RECOGNISABLE_SECRET = 4;

function isSecret(name: string, value: unknown) {
  if (value === null || value === undefined || typeof value === 'boolean') return false;
  // `code` names error codes, which are words, and one-time codes, which are digits.
  if (name === 'code') return /\d{4}/.test(String(value));
  return SECRET_NAME.test(name.replace(/(?<=[a-z\d])(?=[A-Z])|[-\s]/g, '_').toLowerCase());
}

function fieldsOf(value: object): [string, unknown][] {
  const own = Object.entries(value);
  return value instanceof Error ? [['name', value.name], ['message', value.message], ...own] : own;
}

function findSecrets(value: unknown, inSecret = false, seen = new Set<object>()): string[] {
  if (typeof value === 'string') {
    return inSecret && value.length >= SHORTEST_RECOGNISABLE_SECRET ? [value] : [];
  }
  if (typeof value !== 'object' || value === null || seen.has(value)) return [];
  seen.add(value);
  return fieldsOf(value).flatMap(([name, field]) =>
    findSecrets(field, inSecret || isSecret(name, field), seen),
  );
}

function stripNamedValues(text: string): string {
  return text.replace(NAMED_VALUE, (_, name: string, separator: string, value: string) => {
    return name + separator + (isSecret(name, value) ? STRIPPED : stripNamedValues(value));
  });
}

export function stripSecretsFromText(text: string, knownSecrets: string[] = []) {
  return [...knownSecrets, ...SECRET_IN_TEXT].reduce<string>(
    (rest, secret) => rest.replaceAll(secret, STRIPPED),
    stripNamedValues(text),
  );
}

function strip(value: unknown, secrets: string[], parents: object[] = []): unknown {
  if (typeof value === 'string') return stripSecretsFromText(value, secrets);
  if (typeof value !== 'object' || value === null || value instanceof Date) return value;
  if (parents.includes(value)) return '[circular]';

  const path = [...parents, value];
  if (Array.isArray(value)) return value.map((item) => strip(item, secrets, path));
  return stripFields(value, secrets, path);
}

function stripFields(value: object, secrets: string[], path: object[]) {
  return Object.fromEntries(
    fieldsOf(value).map(([name, field]) => [
      name,
      isSecret(name, field) ? STRIPPED : strip(field, secrets, path),
    ]),
  );
}

function stripSubject(subject: unknown, secrets: string[]): string | Error {
  if (subject instanceof Error) {
    const copy = new Error(stripSecretsFromText(subject.message, secrets));
    copy.name = subject.name;
    copy.stack = stripSecretsFromText(subject.stack ?? '', secrets);
    return copy;
  }
  const stripped = strip(subject, secrets);
  return typeof stripped === 'object' ? JSON.stringify(stripped) : String(stripped);
}

/**
 * Copies a report without its secrets: fields with a telling name at any depth, those fields' values
 * wherever a text repeats them, and anything shaped like a token or a signed address.
 */
export function stripSecrets(subject: unknown, details?: object) {
  const secrets = findSecrets([subject, details]);
  return {
    subject: stripSubject(subject, secrets),
    details: details && stripFields(details, secrets, [details]),
  };
}
