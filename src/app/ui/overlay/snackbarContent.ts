import { SnackbarType, strings } from '@/app/vocabulary';
import type { SnackbarOptions } from './overlayOptions';

const DEFAULT_DURATION_MS = 7000;

function bodyText(body: unknown) {
  if (typeof body === 'string') return body;
  return (body instanceof Error && body.message) || strings.RESULTS.ERROR_MESSAGE;
}

/** Fills in the defaults. The generic error stays until it is closed, and offers support. */
export function snackbarContent(options: SnackbarOptions) {
  const type = options.type ?? SnackbarType.Error;
  const body = options.body ?? strings.RESULTS.ERROR_MESSAGE;
  const isGenericError = body === strings.RESULTS.ERROR_MESSAGE;

  return {
    type,
    title: options.title ?? type.charAt(0).toUpperCase() + type.slice(1),
    text: bodyText(body),
    duration: options.duration ?? (isGenericError ? 0 : DEFAULT_DURATION_MS),
    showClose: options.showClose ?? true,
    showSupportLink: options.showSupportLink ?? isGenericError,
    testID: options.testID ?? 'snackbar',
  };
}
