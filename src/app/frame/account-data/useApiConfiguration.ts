import { GET_CONFIGURATION_VALUE } from '@/app/api/appServices';
import type { ApiConfigurations } from '@/app/vocabulary';
import { useApiQuery } from '../requests/useApiQuery';

/** One of the server's settings, as text. A failure leaves it null: every reader has a default. */
export function useApiConfiguration(key: ApiConfigurations) {
  const { data } = useApiQuery(GET_CONFIGURATION_VALUE, {
    variables: { input: key },
    report: 'none',
  });

  return { apiConfigurationValue: data?.configuration ?? null };
}
