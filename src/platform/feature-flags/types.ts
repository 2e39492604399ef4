export interface FlagContext {
  kind: 'multi';
  user: { kind: 'user'; key: string; email?: string; anonymous?: boolean };
  device: { kind: 'device'; key: string; type: string };
}

interface FlagEvaluation {
  value: boolean | string;
  /** The service's account of why it served the value. */
  reason: unknown;
}

export interface FlagClient {
  /** Rejects when the service could not be told. */
  identify(context: FlagContext): Promise<void>;
  currentContext(): unknown;
  /** The type of `fallback` decides whether the flag is read as a boolean or as a text. */
  evaluate(key: string, fallback: boolean | string): FlagEvaluation;
  allFlags(): Record<string, unknown>;
  track(name: string, data?: unknown, metricValue?: number): void;
  /** Returns the function that stops listening. */
  onChange(listener: (changedKeys: string[]) => void): () => void;
}

export interface FeatureFlags {
  /** With an empty key, the client serves every flag's fallback. */
  createClient(mobileKey: string): FlagClient;
}
