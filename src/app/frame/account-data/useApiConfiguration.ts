import { GetConfigurationValueDocument } from '@/app/api/generated/operations';
import type { ApiConfigurations } from '@/app/vocabulary';
import { useApiQuery } from '../requests/useApiQuery';

/** One of the server's settings, as text. A failure leaves it null: every reader has a default. */
export function useApiConfiguration(key: ApiConfigurations) {
  const { data } = useApiQuery(GetConfigurationValueDocument, {
    variables: { input: key },
    report: 'none',
    reloadsAlone: true,
  });

  return { apiConfigurationValue: data?.configuration ?? null };
}
