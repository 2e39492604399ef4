/** Texts kept on the device between runs. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(...keys: string[]): Promise<void>;
}
