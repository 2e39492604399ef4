import BellDot from 'lucide-react-native/icons/bell-dot';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function NotificationPreferencesIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={BellDot} {...props} />;
}
