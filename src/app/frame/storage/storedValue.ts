import { keyValueStore } from '@/platform/key-value-store';
import { isFlag, recordWith, type Shape } from './shapes';

/** How one value is kept on the device. */
export interface StoredValue<Value> {
  /** What is held until the device has been read, and when it has nothing usable. */
  initial: Value;
  /** Rejects when the store fails. A text that makes no sense only goes to `onCorrupt`. */
  read(onCorrupt: (error: Error) => void): Promise<Value>;
  write(value: Value): Promise<void>;
  remove(): Promise<void>;
}

export function storedText(key: string): StoredValue<string | null> {
  return {
    initial: null,
    read: async () => (await keyValueStore.get(key)) || null,
    write: (text) => keyValueStore.set(key, text ?? ''),
    remove: () => keyValueStore.remove(key),
  };
}

function storedJson<Value>(key: string, initial: Value, hasRightKind: Shape): StoredValue<Value> {
  return {
    initial,
    async read(onCorrupt) {
      const text = await keyValueStore.get(key);
      const parsed = text ? parseJson(text) : null;
      if (parsed === null) return initial;
      // Readers expect any field to be missing.
      if (hasRightKind(parsed)) return parsed as Value;
      onCorrupt(new Error(`The value stored under "${key}" is unreadable`));
      return initial;
    },
    write: (value) => keyValueStore.set(key, JSON.stringify(value)),
    remove: () => keyValueStore.remove(key),
  };
}

// The parser's own error quotes the text, which must stay out of reports.
function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export function storedFlag(key: string) {
  return storedJson<boolean>(key, false, isFlag);
}

/** One wrong field discards the whole record: what is left of an order may mean another order. */
export function storedRecord<Value extends object | null>(
  key: string,
  initial: Value,
  fields: Record<keyof NonNullable<Value>, Shape>,
) {
  return storedJson(key, initial, recordWith(fields));
}
