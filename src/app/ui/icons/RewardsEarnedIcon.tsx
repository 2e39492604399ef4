import Banknote from 'lucide-react-native/icons/banknote';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function RewardsEarnedIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={Banknote} {...props} />;
}
