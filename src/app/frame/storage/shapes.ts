/** Tells whether something read back from the device is of the kind that its readers expect. */
export type Shape = (value: unknown) => boolean;

export const isText: Shape = (value) => typeof value === 'string';
export const isNumber: Shape = (value) => Number.isFinite(value);
export const isFlag: Shape = (value) => typeof value === 'boolean';

export function oneOf(...enumerations: Record<string, string>[]): Shape {
  const known = enumerations.flatMap((enumeration) => Object.values(enumeration));
  return (value) => known.some((each) => each === value);
}

export function listOf(item: Shape): Shape {
  return (value) => Array.isArray(value) && value.every(item);
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Any field may be missing or null, and a field that is not named may hold anything. */
export function recordWith(fields: Record<string, Shape>): Shape {
  return (value) =>
    isRecord(value) &&
    Object.entries(fields).every(
      ([name, fits]) => (value[name] ?? null) === null || fits(value[name]),
    );
}
