import { Host } from '@/app/vocabulary';
import { settings } from '@/platform/settings';

const NAME_PLACEHOLDER = 'pr-name';

/** The name goes into an address, where any other character could point it at another server. */
export function isValidCustomHostName(name: string) {
  return /^[a-z\d-]+$/i.test(name);
}

function isPinned() {
  try {
    return settings.TEST_PR_ENV !== '' && Boolean(JSON.parse(settings.USE_TEST_PR_ENV));
  } catch {
    return false;
  }
}

function settingFor(kind: 'HOST' | 'TOKEN', host: Host | null, customHostName?: string | null) {
  switch (host) {
    case Host.Staging:
      return settings[`API_${kind}_STAGING`];
    case Host.Local:
      return settings[`API_${kind}_LOCAL`];
    case Host.Custom:
      if (customHostName && !isValidCustomHostName(customHostName)) return '';
      return settings[`API_${kind}_AWS`].replace(NAME_PLACEHOLDER, customHostName ?? '');
    default:
      return settings[`API_${kind}_PRODUCTION`];
  }
}

/** The host's GraphQL endpoint, or null when the build has none for it. */
export function apiHost(host: Host | null, customHostName?: string | null) {
  if (!isPinned()) return settingFor('HOST', host, customHostName) || null;

  const { TEST_PR_ENV: name, TEST_PR_DOMAIN: domain } = settings;
  return domain ? `https://api.${name}.${domain}/graphql_api/v1` : null;
}

/** The build's API token for the host, or null when the build has none for it. */
export function apiToken(host: Host | null, customHostName?: string | null) {
  return (
    (isPinned() ? settings.TEST_PR_API_TOKEN : settingFor('TOKEN', host, customHostName)) || null
  );
}
