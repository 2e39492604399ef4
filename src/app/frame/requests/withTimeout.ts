/** Fails with `message` unless `work` settles in time. The work itself goes on. */
export function withTimeout<Result>(work: Promise<Result>, timeoutMs: number, message: string) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(message)), timeoutMs);
    void work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
