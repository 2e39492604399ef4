const OTHER_DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९';

/** An iPhone's number pad has the digits of the keyboard's language: Arabic's, Persian's or Hindi's. */
export function withLatinDigits(text: string) {
  return text.replace(/[\u0660-\u0669\u06F0-\u06F9\u0966-\u096F]/g, (digit) =>
    String(OTHER_DIGITS.indexOf(digit) % 10),
  );
}

export function digitsOf(text: string) {
  return withLatinDigits(text).replace(/\D/g, '');
}
