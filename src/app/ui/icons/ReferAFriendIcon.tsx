import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function ReferAFriendIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={UserRoundPlus} {...props} />;
}
