/** "+14045550123" becomes "(404) 555-0123". A missing number is handed back as it came. */
export function formatPhoneNumber<Missing extends null | undefined = never>(
  phone: string | Missing,
): string | Missing {
  if (typeof phone !== 'string') return phone;

  const digits = phone.replace(/[+ ()-]/g, '').replace(/^1/, '');
  return `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6, 10)}`;
}
