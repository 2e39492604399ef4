import { links } from '@/platform/links';

/** For an address that the backend supplies. Any other scheme could dial, text or drive an app. */
export async function openWebAddress(address: string) {
  if (!/^https?:\/\//i.test(address)) throw new Error('Not a web address');
  await links.open(address);
}
