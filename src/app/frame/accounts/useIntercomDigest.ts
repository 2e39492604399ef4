import { IntercomDigestDocument } from '@/app/api/generated/operations';
import { OperatingSystem } from '@/app/vocabulary';
import { device } from '@/platform/device';
import { useParseError } from '../errors/useParseError';
import { useApiQuery } from '../requests/useApiQuery';

/** The backend's proof to the support chat of who the user is. */
export function useIntercomDigest() {
  const { parseAndLogError } = useParseError();
  const { data } = useApiQuery(IntercomDigestDocument, {
    variables: { input: device.os === 'ios' ? OperatingSystem.Ios : OperatingSystem.Android },
    report: 'none',
    onFailure: ({ cause }) => parseAndLogError(`useIntercomDigest error${String(cause)}`),
  });

  return { intercomDigest: data?.intercomDigest ?? null };
}
