import { Path } from 'react-native-svg';
import { SOLID, type TintedPictureProps } from '../artwork/Drawing';
import { BankOptionIcon } from './BankOptionIcon';

export function ExistingBankOptionIcon(props: TintedPictureProps) {
  return (
    <BankOptionIcon withBolt {...props}>
      <Path d="M23 .2A20 20 0 0 1 39.8 17H36L23 7Z" {...SOLID} />
    </BankOptionIcon>
  );
}
