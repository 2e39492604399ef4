import { useEffect, useState } from 'react';
import { publicIp } from '@/platform/public-ip';
import { settings } from '@/platform/settings';

export function useIpAddress() {
  const [ipAddress, setIpAddress] = useState<string | null>(null);

  useEffect(() => {
    if (settings.ENV === 'test') return;
    publicIp
      .lookUp()
      .then(setIpAddress, (failure: unknown) => console.warn('unable to fetch ip: ', failure));
  }, []);

  return ipAddress;
}
