import { use } from 'react';
import { links } from '@/platform/links';
import { LinkFailureContext } from './LinkFailureContext';

/** Gives a function that opens an address. A failure is reported, and the user sees nothing. */
export function useOpenLink() {
  const reportFailure = use(LinkFailureContext);

  return (address: string) => {
    links.open(address).catch(reportFailure);
  };
}
