/** An iPhone's number pad has the digits of the keyboard's language, such as Arabic's or Persian's. */
export function withLatinDigits(text: string) {
  return text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, (digit) => String(digit.charCodeAt(0) % 16));
}

export function digitsOf(text: string) {
  return withLatinDigits(text).replace(/\D/g, '');
}
