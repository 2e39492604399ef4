/** The keys, sorted as text, under their upper-cased first letters in order of first appearance. */
export function groupByInitial(keys: string[]) {
  const groups = new Map<string, string[]>();
  for (const key of [...keys].sort()) {
    const initial = key.charAt(0).toUpperCase();
    groups.set(initial, [...(groups.get(initial) ?? []), key]);
  }
  return [...groups];
}
