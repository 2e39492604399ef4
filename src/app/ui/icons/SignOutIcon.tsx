import LogOut from 'lucide-react-native/icons/log-out';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function SignOutIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={LogOut} {...props} />;
}
