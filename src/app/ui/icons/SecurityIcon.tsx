import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function SecurityIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={LockKeyhole} {...props} />;
}
