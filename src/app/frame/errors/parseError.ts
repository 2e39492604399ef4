import { NETWORK_REQUEST_FAILED } from '@/app/frame/client/TransportError';
import { strings, type Navigation } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { formatError } from './formatError';

/** What every report says about where the failure happened. */
export interface ReportContext {
  screen?: Navigation;
  ipAddress: string | null;
  /** The caller's own fields. They win over the report's. */
  params?: object;
}

/** Reports any failure and gives a generic text. The failure's own words never reach the user. */
export function parseError(error: unknown, { screen, ipAddress, params }: ReportContext) {
  const message = error instanceof Error ? error.message : error;
  if (typeof message !== 'string') {
    errorReporter.error('unparsed error', { error, screen, ipAddress, ...params });
    return null;
  }

  const text = formatError(message);
  errorReporter.error(text, { screen, ipAddress, ...params });

  if (text.includes(NETWORK_REQUEST_FAILED) || text.includes('client likely offline')) {
    return strings.RESULTS.NETWORK_CONNECTION;
  }
  if (text.includes('Biometric registration')) return strings.RESULTS.BIOMETRIC_ERROR_MESSAGE;
  return strings.RESULTS.ERROR_MESSAGE;
}
