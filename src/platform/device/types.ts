export interface Device {
  readonly os: 'ios' | 'android';
  /** "iOS" or "Android". */
  readonly systemName: string;
  readonly systemVersion: string;
  /** The name that the owner gave the device. */
  readonly name: string;
  /** The model identifier, such as "iPhone16,2". */
  readonly modelId: string;
  readonly appVersion: string;
  readonly buildNumber: string;
  /** Stable for this app's vendor on this device. */
  uniqueId(): Promise<string>;
  randomUuid(): string;
}
