import { standIns } from '../stand-ins/handle';
import { stripSecrets } from './stripSecrets';
import type { ErrorReporter, Report, ReportLevel } from './types';

/** Records a failure by its message, which a browser test can read where an `Error` is opaque. */
function reportAt(level: ReportLevel): Report {
  return (rawSubject, rawDetails) => {
    const { subject, details } = stripSecrets(rawSubject, rawDetails);
    const text = subject instanceof Error ? subject.message : subject;
    standIns.record(`errorReporter.${level}`, text, details);
  };
}

export const errorReporter: ErrorReporter = {
  start: (options) => standIns.record('errorReporter.start', options),
  debug: reportAt('debug'),
  log: reportAt('log'),
  info: reportAt('info'),
  error: reportAt('error'),
  setPerson: (person) => standIns.record('errorReporter.setPerson', person),
  clearPerson: () => standIns.record('errorReporter.clearPerson'),
};
