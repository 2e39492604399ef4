export function digitsOf(text: string) {
  return text.replace(/\D/g, '');
}
