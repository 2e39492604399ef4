import FileUser from 'lucide-react-native/icons/file-user';
import type { TintedPictureProps } from '../artwork/Drawing';
import { DiscIcon } from './DiscIcon';

export function TaxInformationIcon(props: TintedPictureProps) {
  return <DiscIcon glyph={FileUser} {...props} />;
}
