import type { TintedPictureProps } from '../artwork/Drawing';
import { TransferIcon } from './TransferIcon';

/** Two arrows that circle a dollar sign. */
export function RecurringTransferIcon(props: TintedPictureProps) {
  return (
    <TransferIcon
      arrows="M7 18a13.2 13.2 0 0 1 25.5-2.5m.5-5.5-.5 5.5-5.2-1.5M33 22a13.2 13.2 0 0 1-25.5 2.5M7 30l.5-5.5 5.2 1.5"
      {...props}
    />
  );
}
