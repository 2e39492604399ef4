/** Makes a sentence of a server's words: a capital first letter and a full stop. */
export function formatError(text: string) {
  const sentence = text.endsWith('.') ? text : `${text}.`;
  return sentence.charAt(0).toUpperCase() + sentence.slice(1);
}
