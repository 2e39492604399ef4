import { Client } from 'rollbar-react-native';
import { withDeadline } from '../deadline/withDeadline';
import { stripSecrets } from './stripSecrets';
import type { ErrorReporter, Report, ReportLevel } from './types';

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

/** Hermes writes "address at " and, on iOS, a path before it. Source maps go by the name alone. */
const BUNDLE_NAME = '([^/ ]+)$';

/** How long a broken app stays on the screen for its report to leave. */
const LAST_REPORT_DEADLINE_MS = 3000;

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

function configure(options: object) {
  (client?.rollbar as Notifier | undefined)?.configure(options);
}

/** The SDK's own option sends the error as it is, in places that no `transform` can reach. */
function captureUncaughtErrors(reporter: Client) {
  const previousHandler = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    try {
      const { subject } = stripSecrets(error);
      // The previous handler may end the app, and a native crash report repeats what it was given.
      const handOn = () => previousHandler(subject, isFatal);
      const send = () => new Promise((done) => reporter.error(subject, undefined, done));
      withDeadline(send, LAST_REPORT_DEADLINE_MS).then(handOn, handOn);
    } catch {
      previousHandler(error, isFatal);
    }
  });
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
      // Hooking the global handler a second time would report every crash twice.
      if (client) return configure({ environment, payload });
      client = new Client({
        accessToken,
        environment,
        codeVersion,
        payload,
        captureDeviceInfo: true,
        rewriteFilenamePatterns: [BUNDLE_NAME],
      });
      captureUncaughtErrors(client);
      captureUnhandledRejections();
    });
  },
  debug: reportAt('debug'),
  log: reportAt('log'),
  info: reportAt('info'),
  error: reportAt('error'),
  // The SDK's own two calls also go to a native notifier, which on Android nothing has started.
  setPerson: (person) => quietly(() => configure({ payload: { person } })),
  clearPerson: () => quietly(() => configure({ payload: { person: null } })),
};
