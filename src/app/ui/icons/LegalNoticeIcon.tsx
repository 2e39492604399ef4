import FilePenLine from 'lucide-react-native/icons/file-pen-line';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function LegalNoticeIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={FilePenLine} {...props} />;
}
