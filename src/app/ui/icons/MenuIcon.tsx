import Landmark from 'lucide-react-native/icons/landmark';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

/** The bank building on a disc. */
export function MenuIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={Landmark} {...props} />;
}
