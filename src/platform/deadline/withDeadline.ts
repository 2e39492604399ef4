/**
 * Fails `request` once its time is up, and aborts it through the signal. Neither phone's HTTP client
 * gives up on a dead connection by itself.
 */
export function withDeadline<Result>(
  request: (signal: AbortSignal) => Promise<Result>,
  deadlineMs = 60_000,
) {
  return new Promise<Result>((resolve, reject) => {
    const controller = new AbortController();
    const timer = setTimeout(() => {
      reject(new Error('The request got no answer in time'));
      controller.abort();
    }, deadlineMs);
    void request(controller.signal)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
