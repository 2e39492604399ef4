import { formatPercentage } from '@/app/ui/format/formatPercentage';

export type FactValue = string | { amountCents: number; abbreviate: boolean };

/** A labelled figure. One without a value is not shown. */
export interface Fact {
  label: string;
  value: FactValue | undefined;
  /** The explanation behind its question mark. */
  info?: string;
}

/** Makes a way of writing a number pass over an absent one. */
export const whenPresent =
  <Written>(write: (value: number) => Written) =>
  (value: number | null | undefined) =>
    typeof value === 'number' ? write(value) : undefined;

export const count = whenPresent(String);
export const percent = whenPresent((value) => formatPercentage(value));
export const dollars = whenPresent((amountCents) => ({ amountCents, abbreviate: false }));
export const roughDollars = whenPresent((amountCents) => ({ amountCents, abbreviate: true }));
