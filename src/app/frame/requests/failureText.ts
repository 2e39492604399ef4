import type { RequestFailure } from './RequestFailure';

/** What to show of a failure: nothing when there is none, or when the app has acted on it already. */
export function failureText(failure: RequestFailure | undefined) {
  return failure && !failure.handled ? failure.text : null;
}
