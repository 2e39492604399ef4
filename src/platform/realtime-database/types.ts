export interface RealtimeDatabase {
  /**
   * Hears the value at `path`, now and after each change. Without a `databaseUrl` it reads the
   * database of the app's Firebase configuration. A database that cannot be read stays silent.
   * Returns the way to stop.
   */
  watch(
    source: { databaseUrl?: string; path: string },
    listener: (value: unknown) => void,
  ): () => void;
}
