import { isAbandoned } from '@/app/frame/client/TransportError';
import { isClientError } from '@/app/frame/errors/parseClientError';
import type { ApiErrorList } from '@/app/frame/errors/parseGraphErrors';
import { useParseError } from '@/app/frame/errors/useParseError';
import type { Navigation } from '@/app/vocabulary';
import { RequestFailure, type FailureKind } from './RequestFailure';

export interface ReportOptions {
  /** Named in the reports. It also selects the screen's own wording of a refusal. */
  screen?: Navigation;
  /**
   * What becomes of a request that brings no answer:
   * - "client" (the default): `parseAndLogClientError`, which may open maintenance or sign out;
   * - "generic": `parseAndLogError`, which only reports and gives a generic text;
   * - "none": nothing is reported, a refusal neither, and the text is the generic one.
   */
  report?: 'client' | 'generic' | 'none';
}

export interface CallOptions {
  /** Extra fields for the error report. */
  params?: object;
  /** Laid over the app's own headers, `authorization` included. */
  headers?: Record<string, string>;
}

/** Reports what went wrong with a request, and makes its `RequestFailure`. */
export function useFailures({ screen, report = 'client' }: ReportOptions) {
  const { parseAndLogError, parseAndLogClientError, parseAndLogGraphErrors } =
    useParseError(screen);

  function generic(kind: FailureKind, cause: unknown, params?: object) {
    const text = report === 'none' ? null : parseAndLogError(cause, params);
    return new RequestFailure(kind, { text, cause });
  }

  function unanswered(cause: unknown, params?: object) {
    if (isAbandoned(cause)) return new RequestFailure('transport', { handled: true, cause });
    if (!isClientError(cause)) return generic('other', cause, params);
    if (report !== 'client') return generic('transport', cause, params);

    const text = parseAndLogClientError(cause, params);
    return new RequestFailure('transport', { text, handled: text === null, cause });
  }

  function refused(errors: ApiErrorList, payload: unknown, params?: object) {
    const text = report === 'none' ? null : parseAndLogGraphErrors(errors, params);
    return new RequestFailure('refused', { text, errors, payload });
  }

  return { generic, unanswered, refused };
}
