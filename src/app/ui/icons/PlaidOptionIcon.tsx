import type { TintedPictureProps } from '../artwork/Drawing';
import { BankOptionIcon } from './BankOptionIcon';

export function PlaidOptionIcon(props: TintedPictureProps) {
  return <BankOptionIcon withBolt {...props} />;
}
