import { useLayoutEffect } from 'react';
import { codeVersion } from '@/app/frame/hosts/codeVersion';
import { Host } from '@/app/vocabulary';
import { errorReporter } from '@/platform/error-reporting';
import { settings } from '@/platform/settings';

export function useErrorReporting(host: Host | null) {
  const environment = host === null || host === Host.Production ? 'production' : 'staging';

  // A layout effect, so that it comes before the effects of the providers inside.
  useLayoutEffect(() => {
    errorReporter.start({
      accessToken: settings.SORREL_ROLLBAR_API_KEY,
      environment,
      codeVersion: codeVersion(),
    });
  }, [environment]);
}
