import Settings from 'lucide-react-native/icons/settings';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function SettingsGearIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={Settings} {...props} />;
}
