const UNKNOWN_ADDRESS = 'your device';

export function maskedPhoneNumber(lastDigits: string | null | undefined) {
  return lastDigits ? `(***) *** - *${lastDigits}` : UNKNOWN_ADDRESS;
}

/** A user who logged in by phone number has no address here to mask. */
export function maskedEmail(username: string | null | undefined) {
  const [name, domain] = username?.trim().split('@') ?? [];
  return name && domain ? `${name.charAt(0)}***@${domain}` : UNKNOWN_ADDRESS;
}
