import type { RequestFailure } from '@/app/frame/requests/RequestFailure';

/** Something that a form must know before it can judge what it holds. */
export interface FormRead {
  /** It is not known yet, and on its way. */
  loading: boolean;
  error: RequestFailure | undefined;
  refetch: () => unknown;
}

export function allReads(...reads: FormRead[]): FormRead {
  return {
    loading: reads.some(({ loading }) => loading),
    error: reads.find(({ error }) => error)?.error,
    refetch: () => Promise.all(reads.map(({ refetch }) => refetch())),
  };
}

/** A check whose data is unknown does not pass: after a failure, a press only asks again. */
export function whenKnown({ loading, error, refetch }: FormRead, submit: () => void) {
  return () => {
    if (loading) return;
    if (error) void refetch();
    else submit();
  };
}
