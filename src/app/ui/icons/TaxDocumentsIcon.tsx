import FileText from 'lucide-react-native/icons/file-text';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function TaxDocumentsIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={FileText} {...props} />;
}
