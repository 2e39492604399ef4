import type { TintedPictureProps } from '../artwork/Drawing';
import { BankOptionIcon } from './BankOptionIcon';

export function MicroDepositOptionIcon(props: TintedPictureProps) {
  return <BankOptionIcon {...props} />;
}
