// On a phone, `localeCompare` builds a new collator for each pair that it is given.
const collator = new Intl.Collator();

export const compareTexts = (one: string, other: string) => collator.compare(one, other);
