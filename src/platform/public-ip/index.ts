import { withDeadline } from '../deadline/withDeadline';
import { settings } from '../settings';
import type { PublicIp } from './types';

const IP_ADDRESS = /^[\da-f.:]{3,45}$/i;

export const publicIp: PublicIp = {
  lookUp: () =>
    withDeadline(async (signal) => {
      const response = await fetch(settings.PUBLIC_IP_LOOKUP_URL, { signal });
      const address = (await response.text()).trim();
      if (!response.ok || !IP_ADDRESS.test(address)) {
        throw new Error(`The lookup gave no address (status ${response.status})`);
      }
      return address;
    }),
};
