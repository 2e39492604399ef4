import { digitsOf } from '@/app/ui/inputs/text/digitsOf';

export interface TaxNumberKind {
  /** Finds the groups of its nine digits. */
  groups: RegExp;
  layout: string;
  /** With its hyphens. */
  length: number;
  invalidText: string;
}

export const SSN: TaxNumberKind = {
  groups: /^(\d{3})(\d{2})(\d{4})/,
  layout: '$1-$2-$3',
  length: 11,
  invalidText: 'Invalid SSN',
};

export const EIN: TaxNumberKind = {
  groups: /^(\d{2})(\d{7})/,
  layout: '$1-$2',
  length: 10,
  invalidText: 'Invalid EIN',
};

/** One key or a whole number, put in place of all the text. It may end like that text by chance. */
const REPLACEMENT = /^(\d|[\d\s-]{9,})$/;

function sharedLength(first: string[], second: string[]) {
  const difference = first.findIndex((character, index) => character !== second[index]);
  return difference === -1 ? first.length : difference;
}

/** What an edit put into a text, wherever the caret was. */
function insertedText(before: string, after: string) {
  if (REPLACEMENT.test(after)) return after;
  const start = sharedLength([...before], [...after]);
  const end = sharedLength([...before.slice(start)].reverse(), [...after.slice(start)].reverse());
  return after.slice(start, after.length - end);
}

/** Whether a text still holds the stored number's mask. The next key can come before that is gone. */
function holdsMask(text: string, stored: string | null | undefined) {
  const [sign] = /[^\d-]/.exec(stored ?? '') ?? [];
  return sign !== undefined && text.includes(sign);
}

/** The field's value after an edit. The digits of the stored, masked number never carry over. */
export function editTaxNumber(
  kind: TaxNumberKind,
  { typed, current, stored }: { typed: string; current: string; stored?: string | null },
) {
  const isNew = !isStored(current, stored) && !holdsMask(typed, stored);
  const digits = digitsOf(isNew ? typed : insertedText(stored ?? '', typed));
  const overflows = current !== '' && digits.length > Math.max(kind.length, current.length);
  return overflows ? current : digits.replace(kind.groups, kind.layout);
}

/** Whether the field still holds the masked number that the backend gave. */
export function isStored(value: string, stored: string | null | undefined) {
  return value !== '' && value === stored;
}

export function isComplete(kind: TaxNumberKind, value: string) {
  return value.length === kind.length && kind.groups.test(digitsOf(value));
}
