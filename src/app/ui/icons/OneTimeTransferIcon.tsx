import type { TintedPictureProps } from '../artwork/Drawing';
import { TransferIcon } from './TransferIcon';

/** An arrow that sweeps over a dollar sign. */
export function OneTimeTransferIcon(props: TintedPictureProps) {
  return <TransferIcon arrows="M7 18a13.2 13.2 0 0 1 25.5-2.5m.5-5.5-.5 5.5-5.2-1.5" {...props} />;
}
