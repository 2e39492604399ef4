import { settings } from '@/platform/settings';

/** Development builds send nothing to the analytics, observability and attribution services. */
export const isDevelopmentBuild = settings.ENV !== 'adhoc' && settings.ENV !== 'deploy';
