const OTHER_DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९';

/** An iPhone's number pad has the digits of the keyboard's language: Arabic's, Persian's or Hindi's. */
export function withLatinDigits(text: string) {
  return text.replace(/[٠-٩۰-۹०-९]/g, (digit) => String(OTHER_DIGITS.indexOf(digit) % 10));
}

export function digitsOf(text: string) {
  return withLatinDigits(text).replace(/\D/g, '');
}
