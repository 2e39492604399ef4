import UserRound from 'lucide-react-native/icons/user-round';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function ProfileInformationIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={UserRound} {...props} />;
}
