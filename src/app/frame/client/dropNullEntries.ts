/** `edges` pairs with `transactions` by position, and even a null among `errors` means a refusal. */
const KEPT_WHOLE = new Set(['edges', 'transactions', 'errors']);

/** A `JSON.parse` reviver. The backend leaves a null in a list for a record that it cannot serve. */
export function dropNullEntries(field: string, value: unknown) {
  return Array.isArray(value) && !KEPT_WHOLE.has(field)
    ? value.filter((entry) => entry !== null)
    : value;
}
