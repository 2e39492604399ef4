export type ReportLevel = 'debug' | 'log' | 'info' | 'error';

/** `subject` is a text or a thrown failure. Secrets are stripped from it and from `details`. */
export type Report = (subject: unknown, details?: object) => void;

/** No call ever throws. Until `start` has run with an access token, nothing is sent. */
export interface ErrorReporter extends Record<ReportLevel, Report> {
  /** Also captures uncaught errors and rejections. A later call changes the environment. */
  start(options: { accessToken: string; environment: string; codeVersion: string }): void;
  setPerson(person: { id: string; username: string; email: string }): void;
  clearPerson(): void;
}
