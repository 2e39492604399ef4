import { GraphQLErrors } from '@/app/frame/client/GraphQLErrors';
import { hasSessionEnded, TransportError } from '@/app/frame/client/TransportError';
import { strings, type NavigationState } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { parseError, type ReportContext } from './parseError';

// 200 and the redirects count because an outage page can stand in for the API.
const OUTAGE_STATUSES = [200, 301, 302, 404, 503];
const FAULT_STATUSES = [400, 403, 405, 500, 501, 502, 504];
const UNAUTHORIZED = 401;

interface ClientErrorContext extends ReportContext {
  navigationState: NavigationState | null;
  /** False when the user has just left it for the page that failed. */
  openMaintenanceMode: () => boolean;
  signOut: () => unknown;
  dropAppToken: () => void;
}

export function isClientError(error: unknown) {
  return error instanceof TransportError || error instanceof GraphQLErrors;
}

/** Gives the text for a failed request, or acts instead (maintenance, sign-out) and gives null. */
export function parseClientError(error: unknown, context: ClientErrorContext): string | null {
  if (error instanceof GraphQLErrors) return error.message;
  if (!(error instanceof TransportError)) {
    parseError(error, context);
    return null;
  }

  const { screen, ipAddress, params } = context;
  const { kind, message, bodyText, sender, statusCode = 0 } = error;
  const reportStatus = () =>
    errorReporter.error(String(statusCode), {
      screen,
      message,
      bodyText,
      ipAddress,
      statusCode,
      ...params,
    });

  const isOutage = kind === 'unreadable' || OUTAGE_STATUSES.includes(statusCode);
  if (isOutage && context.openMaintenanceMode()) return null;
  if (isOutage || FAULT_STATUSES.includes(statusCode)) {
    reportStatus();
    return strings.ERROR.TECHNICAL_DIFFICULTIES;
  }
  if (hasSessionEnded(error) && context.navigationState) {
    reportStatus();
    context.signOut();
    return null;
  }
  // A refused app token would otherwise keep everyone from logging in until it expires.
  if (statusCode === UNAUTHORIZED && sender === 'app') context.dropAppToken();
  errorReporter.log(message, { screen, ipAddress, ...params });
  return message;
}
