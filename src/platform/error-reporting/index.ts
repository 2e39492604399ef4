import { Client } from 'rollbar-react-native';
import { stripSecrets, stripSecretsFromText } from './stripSecrets';
import type { ErrorReporter, Report, ReportLevel } from './types';

interface Trace {
  exception?: { message?: string; description?: string };
}

/** The package's own type for `client.rollbar` does not resolve. */
interface Notifier {
  configure(options: object): void;
}

interface Hermes {
  enablePromiseRejectionTracker?(options: {
    allRejections: boolean;
    onUnhandled(id: number, rejection: unknown): void;
  }): void;
}

let client: Client | undefined;

function quietly(call: () => void) {
  try {
    call();
  } catch {
    // There is nowhere left to report a failure to report.
  }
}

function reportAt(level: ReportLevel): Report {
  return (rawSubject, rawDetails) =>
    quietly(() => {
      const { subject, details } = stripSecrets(rawSubject, rawDetails);
      client?.[level](subject, details);
    });
}

/** Uncaught errors reach the service without passing through `reportAt`. */
function stripUncaughtError(item: { body?: { trace?: Trace; trace_chain?: Trace[] } }) {
  for (const trace of [item.body?.trace, ...(item.body?.trace_chain ?? [])]) {
    const exception = trace?.exception;
    if (exception?.message) exception.message = stripSecretsFromText(exception.message);
    if (exception?.description) exception.description = stripSecretsFromText(exception.description);
  }
}

function configure(options: object) {
  (client?.rollbar as Notifier | undefined)?.configure(options);
}

/** The SDK's own option watches a promise library that Hermes does not use. */
function captureUnhandledRejections() {
  const hermes = Reflect.get(globalThis, 'HermesInternal') as Hermes | undefined;
  hermes?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, rejection) => reportAt('error')(rejection),
  });
}

export const errorReporter: ErrorReporter = {
  start({ accessToken, environment, codeVersion }) {
    if (!accessToken) return;
    const payload = { environment, client: { javascript: { code_version: codeVersion } } };

    quietly(() => {
      // A second client would hook the global handler again and report every crash twice.
      if (client) return configure({ environment, payload });
      client = new Client({
        accessToken,
        environment,
        codeVersion,
        payload,
        captureUncaught: true,
        captureDeviceInfo: true,
      });
      // Set afterwards, because the constructor hands its options to native code.
      configure({ transform: stripUncaughtError });
      captureUnhandledRejections();
    });
  },
  debug: reportAt('debug'),
  log: reportAt('log'),
  info: reportAt('info'),
  error: reportAt('error'),
  setPerson: ({ id, username, email }) => quietly(() => client?.setPerson(id, username, email)),
  clearPerson: () =>
    quietly(() => {
      client?.clearPerson();
      // The SDK merges an empty person into the last one, which leaves that one in every report.
      configure({ payload: { person: null } });
    }),
};
