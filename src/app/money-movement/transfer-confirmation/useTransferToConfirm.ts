import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { Navigation } from '@/app/vocabulary';
import { resolveTransfer } from './resolveTransfer';

/** The route's record, else the stored one. The last one stays when a success clears the store. */
export function useTransferToConfirm() {
  const { fundsTransferParams } = useRouteParams(Navigation.TransferConfirmation);
  const { storedFundsTransfer } = useAccounts();
  const given = fundsTransferParams ?? storedFundsTransfer;

  const [last, setLast] = useState(given);
  if (given && given !== last) setLast(given);

  return resolveTransfer(given ?? last ?? {});
}
