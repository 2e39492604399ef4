import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function HelpCenterIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={MessageCircleMore} {...props} />;
}
